/*
 * Combines a stored filter record with already resolved tags and options into one model for
 * rendering. The caller looks up and sorts the choices; `fromJSON` adds the localized title.
 */
import { getLocalizedPropertyFromMap } from '@/localisation/localizedProperties';

import type { RangeRecord } from '../sections/rangeRecord';
import type { AttributeValueOption } from './AttributeValueOption';
import type { FilterRecord } from './filterRecord';
import { calendarFilterTypes, type FilterType, tagsFilterTypes } from './filterTypes';

export type FilterChoice<ID = number | string> = { id: ID; name: string | null | undefined };

/** The filters screen renders this model. */
export class Filter {
  constructor(
    readonly id: number | string,
    readonly title: string | null | undefined,
    readonly type: FilterType,
    readonly tags: readonly FilterChoice[],
    readonly attributeValues?: readonly AttributeValueOption[],
    readonly range?: RangeRecord,
  ) {}

  static fromJSON(
    record: FilterRecord,
    tags: readonly FilterChoice[],
    attributeValues: readonly AttributeValueOption[],
    locale?: string | null,
  ) {
    const { id, type, range, translations } = record;
    // The type decides which text field holds the title, as the parsers store it in different
    // ones. FILTER_TYPE_BOOLEAN is in neither list, so its title comes from `content`;
    // MULTI_TAGS_SELECTION reads `title`.
    const isOverAttribute = !tagsFilterTypes.includes(type) && !calendarFilterTypes.includes(type);
    const title = getLocalizedPropertyFromMap(translations, isOverAttribute ? 'content' : 'title', locale);
    return new Filter(id, title, type, tags, attributeValues, range);
  }
}
