/*
 * Builds the rules that recolour or hide features of the base map. Each rule pairs one feature
 * type and one element type with a single styler, made by one of two small helpers. The rules from
 * the app config come last in the list, after the shared ones.
 */
import { androidMapStyles } from '@/core/edition/appConfig';
import type { MapStyleRule } from '@/platform/map/mapLayers';

/**
 * Sets only the colour and says nothing about visibility.
 */
const colored = (featureType: string, elementType: string, color: string): MapStyleRule => ({
  featureType,
  elementType,
  stylers: [{ color }],
});

/**
 * The element type limits what disappears: `labels` leaves the shapes drawn, while `all` removes
 * both.
 */
const hidden = (featureType: string, elementType: string): MapStyleRule => ({
  featureType,
  elementType,
  stylers: [{ visibility: 'off' }],
});

/** Shops and street names are hidden, so that only the guide's own places stand out. */
export const mapStyle: readonly MapStyleRule[] = [
  colored('landscape.man_made', 'geometry', '#f7f1df'),
  colored('landscape.natural', 'geometry', '#d0e3b4'),
  hidden('landscape.natural.terrain', 'geometry'),
  hidden('poi', 'labels'),
  hidden('poi.business', 'all'),
  colored('poi.medical', 'geometry', '#fbd3da'),
  colored('poi.park', 'geometry', '#bde6ab'),
  hidden('road', 'geometry.stroke'),
  hidden('road', 'labels'),
  colored('road.highway', 'geometry.fill', '#ffe15f'),
  colored('road.highway', 'geometry.stroke', '#efd151'),
  colored('road.arterial', 'geometry.fill', '#ffffff'),
  colored('road.local', 'geometry.fill', '#ffffff'),
  colored('transit.station.airport', 'geometry.fill', '#cfb2db'),
  colored('water', 'geometry', '#a2daf2'),
  ...androidMapStyles,
];
