/*
 * Shows the address search field working from canned answers. Mounting the example replaces
 * `window.fetch`, so typing brings back three fixed suggestions and asking for a place brings back
 * one fixed address. The chosen suggestion is passed back to the field, and the street and
 * coordinates of the result are printed below it.
 */
import { useState } from 'react';

import type { PlaceResult, PlaceSuggestion } from '@/core/location/placesApi';
import { useTranslation } from '@/localisation/useTranslation';

import { AddressSearchInput } from '../forms/address/AddressSearchInput';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

const STREETS = ['Rue Mercière', 'Quai Saint-Antoine', 'Montée de la Grande-Côte'];

/**
 * Whichever suggestion is picked, the details returned are these.
 */
const place: PlaceResult = {
  address_components: [
    { types: ['route'], short_name: 'Rue Mercière', long_name: 'Rue Mercière' },
    { types: ['locality'], short_name: 'Lyon', long_name: 'Lyon' },
  ],
  geometry: { location: { lat: 45.764, lng: 4.8357 } },
};

const predictions = STREETS.map((street, index) => ({
  place_id: String(index),
  description: `${street}, Lyon, France`,
}));

/** The Places service is stubbed, because the gallery runs without a server. */
const stubPlacesService = () => {
  // The real function is kept before the replacement; calling `window.fetch` inside the stub would
  // call the stub itself without end.
  const { fetch } = window;
  window.fetch = async (input, options) => {
    if (!String(input).includes('maps/api/place')) return fetch(input, options);
    return Response.json(String(input).includes('autocomplete') ? { predictions } : { result: place });
  };
};

const Search = () => {
  // The initialiser runs during the first render, before any effect of the search field could send
  // a request. The state itself is not used.
  useState(stubPlacesService);
  const { locale } = useTranslation();
  const [chosen, setChosen] = useState<PlaceSuggestion>();
  const [found, setFound] = useState('');
  return (
    <>
      <AddressSearchInput
        locale={locale}
        chosen={chosen}
        onChoose={setChosen}
        onSelectResult={({ street, latitude, longitude }) => setFound(`${street} ${latitude} ${longitude}`)}
      />
      <Typography variant="caption">{found}</Typography>
    </>
  );
};

export const gallery: GalleryPage = {
  title: 'Address search',
  states: [{ name: 'Any text', render: Search }],
};
