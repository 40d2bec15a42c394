/*
 * Drives the selector as a list of cities and as a list of countries, with the location API
 * mocked. The city tests hold back the answers and release them by country code, so that they can
 * arrive late, out of order or not at all. What the selector shows is read from the accessible
 * name of its one button, and what it reports from the calls of onChange.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { getCitiesForCountry, getCountries } from '@/core/location/locationApi';
import { InEnglish } from '@/localisation/localeFixtures';

import { CountrySelectorContainer } from './CountrySelectorContainer';

jest.mock('@/core/location/locationApi');

type Props = ComponentProps<typeof CountrySelectorContainer>;

const setUp = async (props: Props) => {
  const onChange = jest.fn();
  // The same onChange mock serves the first render and the redraws, so its calls add up over a
  // whole test.
  const selector = (changed: Props) => <CountrySelectorContainer onChange={onChange} {...changed} />;
  await render(selector(props), { wrapper: InEnglish });
  return { onChange, redraw: (changed: Props) => screen.rerender(selector(changed)) };
};

/** The answers come when the test says so. */
const cityRequests = () => {
  const requests = new Map<string, { resolve: (cities: object[]) => void; reject: () => void }>();
  jest.mocked(getCitiesForCountry).mockImplementation(
    (country) =>
      new Promise((resolve, reject) => {
        // A second request for the same country replaces the first one here.
        requests.set(country, { resolve: resolve as (cities: object[]) => void, reject });
      }),
  );
  return (country: string) => {
    const request = requests.get(country);
    if (!request) throw new Error(`Nobody asked for ${country}`);
    return request;
  };
};

const button = () => screen.getByRole('button');

test('ignores the cities of a country that was left before they came', async () => {
  const request = cityRequests();
  const { redraw } = await setUp({ isCitySelector: true, countryID: 'CI', selectedID: 1 });
  await redraw({ isCitySelector: true, countryID: 'SN', selectedID: 1 });
  await act(() => request('SN').resolve([{ id: 1, name: '', default_name: 'Dakar' }]));
  // Both answers hold a city with id 1, so taking the late one would turn the label into Abidjan.
  // The empty name of the other makes the label fall back to default_name.
  await act(() => request('CI').resolve([{ id: 1, name: 'Abidjan' }]));
  expect(button()).toHaveAccessibleName('CITY, Dakar');
});

test('selects a city by its name once the cities are there', async () => {
  const request = cityRequests();
  const city = { isCitySelector: true, countryID: 'CI' };
  const { onChange, redraw } = await setUp({ ...city, itemName: 'bouake' });
  expect(onChange).not.toHaveBeenCalled();
  await act(() =>
    request('CI').resolve([
      { id: 1, name: 'Abidjan' },
      { id: 2, name: 'Bouaké' },
    ]),
  );
  await redraw({ ...city, itemName: 'nowhere' });
  // The name bouake finds Bouaké despite its case and accent, and a name without a match is
  // reported as undefined.
  expect(onChange.mock.calls).toEqual([[2], [undefined]]);
});

test('stops waiting when the cities cannot be had, and drops those of the country before', async () => {
  const request = cityRequests();
  const { onChange, redraw } = await setUp({ isCitySelector: true, countryID: 'CI' });
  await act(() => request('CI').resolve([{ id: 1, name: 'Abidjan' }]));
  await redraw({ isCitySelector: true, countryID: 'SN', itemName: 'dakar' });
  await act(() => request('SN').reject());
  expect(button()).toHaveAccessibleName('CITY, No available options');
  expect(onChange).not.toHaveBeenCalled();
  // The failed request itself reported nothing, but a new name is now answered with undefined at
  // once, as in an empty list.
  await redraw({ isCitySelector: true, countryID: 'SN', itemName: 'thies' });
  expect(onChange.mock.calls).toEqual([[undefined]]);
});

test('tells of each country that it is given, once', async () => {
  jest.mocked(getCountries).mockResolvedValue([{ alpha_2: 'SN', slug: 'senegal' }]);
  const { onChange, redraw } = await setUp({ selectedID: 'CI' });
  await redraw({ selectedID: 'CI' });
  await redraw({ selectedID: 'SN' });
  expect(onChange.mock.calls).toEqual([['CI'], ['SN']]);
  expect(button()).toHaveAccessibleName('COUNTRY, senegal');
});

test('asks for nothing while it has no country', async () => {
  // Requests made by earlier tests would otherwise be counted here.
  jest.mocked(getCitiesForCountry).mockClear();
  await setUp({ isCitySelector: true, countryID: '' });
  expect(getCitiesForCountry).not.toHaveBeenCalled();
  expect(button()).toBeDisabled();
});
