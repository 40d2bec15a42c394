import { getLocalizedPropertyFromMap } from '@/localisation/localizedProperties';

import type { AttributeValueOptionRecord } from './filterRecord';

/** One of the values that a select filter offers. */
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
