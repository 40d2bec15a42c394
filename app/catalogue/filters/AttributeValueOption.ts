/*
 * Turns a stored option record into a small model whose name is already resolved for one locale,
 * so a change of locale needs a new instance.
 */
import { getLocalizedPropertyFromMap } from '@/localisation/localizedProperties';

import type { AttributeValueOptionRecord } from './filterRecord';

/** This is an option of a select filter. */
export class AttributeValueOption {
  constructor(
    readonly id: number,
    readonly name: string | null | undefined,
  ) {}

  static fromJSON(record: AttributeValueOptionRecord, locale?: string | null) {
    return new AttributeValueOption(
      record.id,
      getLocalizedPropertyFromMap(record.translations, 'content', locale),
    );
  }
}
