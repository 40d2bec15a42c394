import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';

import type { ReferencePointState } from '../referencePoint/referencePointReducer';
import type { ItemPropType } from './ItemFactory';
import { formatLocation } from './itemFacts';

/** The record's own distance counts from the centre of whichever query brought it, which may be days ago. */
export const useLocationText = (item: ItemPropType) => {
  const { locale } = useTranslation();
  return useSelector(({ referencePoint }: ReferencePointState) =>
    formatLocation(item, item.distanceTo(referencePoint), locale),
  );
};
