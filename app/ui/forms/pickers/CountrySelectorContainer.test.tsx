/*
 * Exercises the place picker against a mocked location API, with the focus on timing: late
 * responses, failures, retries and props that change in between. Most tests render through
 * `setUp`, rerender with other props and then settle requests by hand. They observe the result
 * through the button's accessible name and the calls to `onChange`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { transportFailure } from '@/core/http/transportFailure';
import { getCitiesForCountry, getCountries } from '@/core/location/locationApi';
import { InEnglish } from '@/localisation/localeFixtures';

import { CountrySelectorContainer } from './CountrySelectorContainer';

jest.mock('@/core/location/locationApi');

type Props = ComponentProps<typeof CountrySelectorContainer>;

/**
 * Every rerender uses the same `onChange` mock, so its calls add up over the whole test.
 */
const setUp = async (props: Props) => {
  const onChange = jest.fn();
  const selector = (changed: Props) => <CountrySelectorContainer onChange={onChange} {...changed} />;
  await render(selector(props), { wrapper: InEnglish });
  return { onChange, rerender: (changed: Props) => screen.rerender(selector(changed)) };
};

/** The test settles each request by hand, which lets it choose the order of the responses. */
const cityRequests = () => {
  // Requests are stored by country, so a repeated request for a country replaces the settled one.
  // The retry test relies on this.
  const requests = new Map<string, { resolve: (cities: object[]) => void; reject: () => void }>();
  jest.mocked(getCitiesForCountry).mockImplementation(
    (country) =>
      new Promise((resolve, reject) => {
        requests.set(country, {
          resolve: resolve as (cities: object[]) => void,
          // The failure must be a transport failure, because the alert's text about the lost
          // connection depends on the kind of error.
          reject: () => reject(transportFailure(undefined)),
        });
      }),
  );
  return (country: string) => {
    const request = requests.get(country);
    // Without this error, a request that was never sent would show up only as a vague failure on
    // undefined.
    if (!request) throw new Error(`There is no request for ${country}`);
    return request;
  };
};

const button = () => screen.getByRole('button');

// Both lists contain id 1, so if the late Belgian response were accepted, the button would show
// "Anvers". The empty `name` also proves the fallback to `default_name`.
test('ignores a late response for the previous country', async () => {
  const request = cityRequests();
  const { rerender } = await setUp({ isCitySelector: true, countryID: 'BE', selectedID: 1 });
  await rerender({ isCitySelector: true, countryID: 'CH', selectedID: 1 });
  await act(() => request('CH').resolve([{ id: 1, name: '', default_name: 'Genève' }]));
  await act(() => request('BE').resolve([{ id: 1, name: 'Anvers' }]));
  expect(button()).toHaveAccessibleName('CITY, Genève');
});

// "liege" matches "Liège" because labels are normalised before the comparison. An unknown name
// reports undefined, which clears the earlier choice of 2.
test('selects a city by its name once the cities have loaded', async () => {
  const request = cityRequests();
  const city = { isCitySelector: true, countryID: 'BE' };
  const { onChange, rerender } = await setUp({ ...city, itemName: 'liege' });
  expect(onChange).not.toHaveBeenCalled();
  await act(() =>
    request('BE').resolve([
      { id: 1, name: 'Anvers' },
      { id: 2, name: 'Liège' },
    ]),
  );
  await rerender({ ...city, itemName: 'nowhere' });
  expect(onChange.mock.calls).toEqual([[2], [undefined]]);
});

test('drops the cities of the previous country when a request fails, and offers to try again', async () => {
  const request = cityRequests();
  const { onChange, rerender } = await setUp({ isCitySelector: true, countryID: 'BE' });
  await act(() => request('BE').resolve([{ id: 1, name: 'Anvers' }]));
  await rerender({ isCitySelector: true, countryID: 'CH', itemName: 'lausanne' });
  expect(button()).toHaveAccessibleName('CITY, Loading...');
  await act(() => request('CH').reject());
  expect(screen.getByRole('alert')).toHaveTextContent(/lost internet connection/);
  // Changing the name after the failure triggers another lookup, which must not report undefined
  // while no cities are loaded.
  await rerender({ isCitySelector: true, countryID: 'CH', itemName: 'geneve' });
  expect(onChange).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByRole('button', { name: 'CITY, Retry' }));
  await act(() => request('CH').resolve([{ id: 2, name: 'Genève' }]));
  // The single call shows that the name given before the retry is still looked up once the cities
  // arrive.
  expect(onChange.mock.calls).toEqual([[2]]);
  expect(screen.queryByRole('alert')).toBeNull();
});

// The second render repeats "BE" and must stay silent. "BE" is reported although the mocked list
// lacks it, so a given country doesn't wait for its option.
test('reports each country passed in props once', async () => {
  jest
    .mocked(getCountries)
    .mockResolvedValue([{ alpha_2: 'CH', slug: 'suisse', name: undefined, translations: [] }]);
  const { onChange, rerender } = await setUp({ selectedID: 'BE' });
  await rerender({ selectedID: 'BE' });
  await rerender({ selectedID: 'CH' });
  expect(onChange.mock.calls).toEqual([['BE'], ['CH']]);
  // With no name and no translations, the slug serves as the label.
  expect(button()).toHaveAccessibleName('COUNTRY, suisse');
});

test('sends no request without a country', async () => {
  // Calls recorded by earlier tests would otherwise make the check below fail.
  jest.mocked(getCitiesForCountry).mockClear();
  // An empty country id is treated like a missing one, which also disables the button.
  await setUp({ isCitySelector: true, countryID: '' });
  expect(getCitiesForCountry).not.toHaveBeenCalled();
  expect(button()).toBeDisabled();
});
