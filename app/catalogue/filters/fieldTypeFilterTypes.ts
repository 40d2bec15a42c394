import { FILTER_TYPE_SELECT, type FilterType, parseFilterType } from './filterTypes';

/**
 * An attribute filter gives only the id of its field type. The type's name is in the section templates, possibly those
 * of an earlier category or an earlier response.
 */
const fieldTypeFilterTypes = new Map<number, FilterType>();

export const registerFieldType = ({ id, slug }: { id: number; slug: string }) =>
  void fieldTypeFilterTypes.set(id, parseFilterType(slug));

export const filterTypeOfFieldType = (fieldTypeID: number): FilterType =>
  fieldTypeFilterTypes.get(fieldTypeID) ?? FILTER_TYPE_SELECT;
