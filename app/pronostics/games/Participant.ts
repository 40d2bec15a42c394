/*
 * Holds one side of a game, with its names already in one language. The id is what scores and tie
 * winners refer to.
 */
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import type { ParticipantRecord } from './gameRecord';

export class Participant {
  constructor(
    readonly id: number,
    readonly shortName: string,
    readonly fullName: string,
    readonly imageURL?: string,
  ) {}

  /**
   * A name without a translation becomes an empty string, so callers needn't check for undefined.
   */
  static fromJSON({ id, translations, flag_url }: ParticipantRecord, locale: string) {
    return new Participant(
      id,
      getLocalizedProperty(translations, 'short_name', locale) ?? '',
      getLocalizedProperty(translations, 'full_name', locale) ?? '',
      flag_url,
    );
  }
}
