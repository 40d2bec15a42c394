/*
 * Turns a stored tag record into a model with its name resolved for one locale; the id and slug
 * are copied unchanged.
 */
import { getLocalizedPropertyFromMap } from '@/localisation/localizedProperties';

import type { TagRecord } from './tagRecord';

export class Tag {
  constructor(
    readonly id: number,
    readonly slug: string,
    readonly name: string | null | undefined,
  ) {}

  static fromJSON(record: TagRecord, locale?: string | null) {
    return new Tag(record.id, record.slug, getLocalizedPropertyFromMap(record.translations, 'name', locale));
  }
}
