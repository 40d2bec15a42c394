import { FILTER_TYPE_SELECT, type FilterType, parseFilterType } from './filterTypes';

/**
 * A filter over an attribute names the attribute's field type only by its id. What kind that is stands in the
 * section templates, maybe in those of an earlier category or an earlier answer.
 */
const fieldTypeFilterTypes = new Map<number, FilterType>();

export const learnFieldType = ({ id, slug }: { id: number; slug: string }) =>
  void fieldTypeFilterTypes.set(id, parseFilterType(slug));

export const filterTypeOfFieldType = (fieldTypeID: number): FilterType =>
  fieldTypeFilterTypes.get(fieldTypeID) ?? FILTER_TYPE_SELECT;
