/*
 * Plays the address step inside a wizard, with the real reducer and requests that the test answers
 * by hand, and watches when the Next button lets the user go on. Choosing a suggestion starts a
 * chain: its details bring an address with names, the city is matched first, and the district is
 * then looked for in that city. The timers are fake, so the waits of the form pass only when the
 * test moves the clock.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useReducer } from 'react';

import { getCitiesForCountry, getCountries, getDistrictsForCity } from '@/core/location/locationApi';
import { getPlaceDetails, getPlaceSuggestions } from '@/core/location/placesApi';
import { InEnglish } from '@/localisation/localeFixtures';

import { StepWizard } from '../../wizard/components/StepWizard';
import { addressFormReducer } from '../addressFormReducer';
import { EMPTY_ADDRESS, isAddressValid } from '../AddressFormValues';
import { ItemAddressInformation } from './ItemAddressInformation';

// Without a factory every exported function becomes a mock that returns undefined until a test
// gives it an answer.
jest.mock('@/core/location/locationApi');
jest.mock('@/core/location/placesApi');
jest.mock('@/map/components/ItemsMap', () => ({ ItemsMap: () => null }));
jest.mock('@/screen/network/useInternetCheck', () => ({ useInternetCheck: () => ({ hasInternet: true }) }));

/**
 * These values are already complete, so whatever disables Next later is a lookup and not a missing
 * field.
 */
const ownPosition = { ...EMPTY_ADDRESS, selectedCity: '1', latitude: '45.7', longitude: '4.8' };
const component = (type: string, name: string) => ({ types: [type], short_name: name, long_name: name });
const details = {
  address_components: [
    component('route', 'Rue A'),
    component('locality', 'Lyon'),
    component('sublocality', 'Vaise'),
  ],
  geometry: { location: { lat: 45.77, lng: 4.81 } },
};

/**
 * The reducer lives above the steps, so the address outlasts a visit to another one. The address
 * is the middle step, which leaves room to go both ways.
 */
const Wizard = () => {
  const [values, send] = useReducer(addressFormReducer, ownPosition);
  const content = <ItemAddressInformation addressInfo={values} onEvent={send} />;
  const steps = [
    { titleKey: 'new_item_title', content: null },
    { titleKey: 'new_item_address_information_title', content, isComplete: isAddressValid(values) },
    { titleKey: 'new_item_choose_tags', content: null },
  ] as const;
  return <StepWizard steps={steps} isSubmitting={false} onSubmit={() => {}} />;
};

/** The test settles the latest call by hand. */
const hold = <Result,>(call: (...parameters: never[]) => Promise<Result>) => {
  // Both functions do nothing until the first call, and each call replaces them. They must be read
  // from this object when they are needed, because a copy taken earlier would still do nothing.
  const settle = { respond: (_: Result) => {}, fail: () => {} };
  jest.mocked(call).mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        settle.respond = resolve;
        settle.fail = () => reject(new Error('The server is down'));
      }),
  );
  return settle;
};

const next = () => screen.getByRole('button', { name: 'Next' });
/**
 * The timers fire inside act, so the updates they cause are rendered before the next check.
 */
const pass = (duration: number) => act(() => jest.advanceTimersByTime(duration));

const chooseSuggestion = async () => {
  jest.useFakeTimers();
  jest.mocked(getCountries).mockResolvedValue([]);
  jest
    .mocked(getCitiesForCountry)
    .mockResolvedValue([{ id: 1, name: 'Lyon', default_name: 'Lyon', translations: [] }]);
  jest.mocked(getPlaceSuggestions).mockResolvedValue([{ place_id: '7', description: 'Rue A, Lyon' }]);
  const requests = { details: hold(getPlaceDetails), districts: hold(getDistrictsForCity) };

  const user = userEvent.setup();
  await render(<Wizard />, { wrapper: InEnglish });
  await user.press(next());
  await user.type(screen.getByLabelText('Search an address'), 'rue');
  await pass(1000);
  // Typing a search starts no lookup that saving waits for. Only choosing a suggestion does.
  expect(next()).toBeEnabled();
  await user.press(screen.getByText('Rue A, Lyon'));
  return { user, ...requests };
};

test('goes on with the chosen address and its district, however late they come', async () => {
  const { user, details: place, districts } = await chooseSuggestion();
  expect(next()).toBeDisabled();
  // The choice is kept with the form's values, so leaving the step and coming back does not end
  // the wait.
  await user.press(screen.getByRole('button', { name: 'Previous' }));
  await user.press(next());
  expect(next()).toBeDisabled();
  await act(() => place.respond(details));
  // The details have come and the cities answer at once, so only the district is still awaited.
  expect(next()).toBeDisabled();
  await act(() => districts.respond([{ id: 109, name: 'Vaise' }]));
  expect(next()).toBeEnabled();
  expect(screen.getByLabelText('STREET')).toHaveDisplayValue('Rue A');
  // The latitude 45.77 of the details is shown with six decimals.
  expect(screen.getByLabelText('LATITUDE')).toHaveDisplayValue('45.770000');
  expect(screen.getByRole('button', { name: 'DISTRICT, Vaise' })).toBeEnabled();
});

test('waits five seconds for each of them, and not for what fails or was replaced', async () => {
  const { user, details: place, districts } = await chooseSuggestion();
  // 4900 and then 100 milliseconds add up to the five seconds of patience.
  await pass(4900);
  expect(next()).toBeDisabled();
  await pass(100);
  expect(next()).toBeEnabled();
  await act(() => place.respond(details));
  // Late details are still used while the user has done nothing else. They bring a district name,
  // which gets a wait of its own and disables Next again.
  expect(next()).toBeDisabled();
  // A failure is reported as a delay at once, without waiting for the five seconds.
  await act(() => districts.fail());
  expect(next()).toBeEnabled();

  await user.type(screen.getByLabelText('Search an address'), ' b');
  await pass(1000);
  await user.press(screen.getByText('Rue A, Lyon'));
  expect(next()).toBeDisabled();
  // Changing the text takes the choice back. The district failed before and stays marked as
  // delayed, so nothing is left to wait for.
  await user.type(screen.getByLabelText('Search an address'), 'c');
  expect(next()).toBeEnabled();
});
