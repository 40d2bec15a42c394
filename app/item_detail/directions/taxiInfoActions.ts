/*
 * Describes the fare request as an action whose promise resolves to the text to show.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { yangoTaxiInfoURL } from '@/core/http/apiURLs';
import type { PromiseAction } from '@/core/store/actions';

import { fetchOutsideService } from './fetchOutsideService';

/**
 * Merges the payload type into the shared action shapes, which ties `PromiseAction` to a text or
 * undefined.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_YANGO_TAXI_INFO: Async<string | undefined>;
  }
}

type TaxiInfo = { options?: { price_text?: unknown }[] };

/**
 * Reads the first option only. "from 12 €" becomes "~ 12 €", and a price that is missing or no
 * string gives undefined.
 */
const priceTextOf = (info: TaxiInfo | undefined) => {
  const text = info?.options?.[0]?.price_text;
  return typeof text === 'string' ? text.replace('from', '~') : undefined;
};

/** Resolves to the estimated fare as a text, or to undefined when the service has none. */
export const fetchTaxiInfo = (
  fromLng: number,
  fromLat: number,
  toLng: number,
  toLat: number,
  lang = 'fr',
): PromiseAction<'FETCH_YANGO_TAXI_INFO'> => ({
  type: actionTypes.FETCH_YANGO_TAXI_INFO,
  promise: fetchOutsideService<TaxiInfo>(yangoTaxiInfoURL(fromLng, fromLat, toLng, toLat, lang)).then(
    priceTextOf,
  ),
});
