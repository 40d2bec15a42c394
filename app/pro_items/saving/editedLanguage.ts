import { defaultLanguage } from '@/core/edition/appConfig';
import { getLocalizedProperty, type LocalizedFields } from '@/localisation/localizedProperties';

/**
 * Texts are written in the default language. One that exists only in another language is edited as it stands there,
 * because an empty field would delete it on the next save.
 */
export const editedLanguage = <Field extends string>(texts: LocalizedFields<Field>, field: Field) =>
  [defaultLanguage, ...Object.keys(texts)].find((language) => getLocalizedProperty(texts, field, language)) ??
  defaultLanguage;
