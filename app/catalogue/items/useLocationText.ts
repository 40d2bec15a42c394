import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';

import type { DistanceOriginState } from '../mapCenter/mapCenterReducer';
import type { ItemPropType } from './ItemFactory';
import { formatLocation } from './itemFacts';

/** The record's own distance counts from the centre of whichever query brought it, which may be days ago. */
export const useLocationText = (item: ItemPropType) => {
  const { locale } = useTranslation();
  const distance = useSelector((state: DistanceOriginState) => item.distanceTo(state.distanceOrigin));
  return formatLocation(item, distance, locale);
};
