import { parseOptionalString } from '@/core/serialization/serializationHelpers';

import { fallbackLanguage } from './i18n';

type FieldTexts<Field extends string> = { [Name in Field]?: string | null };

/** The server sends all languages at once, with one record per language. */
export type TranslationRecord<Field extends string = string> = { locale: string } & FieldTexts<Field>;

/** These are the same texts, keyed by language code. */
export type LocalizedFields<Field extends string = string> = Record<string, FieldTexts<Field>>;

export const parseTranslations = <Field extends string>(
  translations: readonly TranslationRecord<Field>[],
  fields: readonly Field[],
): LocalizedFields<Field> => {
  // A multipart body turns each line break into two characters, which would count towards an editor's limit.
  const trimmed = (text: unknown) =>
    text === null ? null : parseOptionalString(text)?.replaceAll('\r\n', '\n').trim();
  return Object.fromEntries(
    translations.map((record) => [
      record.locale,
      Object.fromEntries(fields.map((field) => [field, trimmed(record[field])])) as FieldTexts<Field>,
    ]),
  );
};

/**
 * The fallback applies only when a whole language is missing, never for a single field. The text is checked here again,
 * because places, events and categories may have been stored before the parsers did so.
 */
const textIn = <Field extends string>(texts: FieldTexts<Field> | undefined, field: Field) =>
  texts ? parseOptionalString(texts[field]) : null;

export const getLocalizedProperty = <Field extends string>(
  texts: LocalizedFields<Field>,
  field: Field,
  locale: string | null | undefined,
  fallback = fallbackLanguage,
) => textIn((locale ? texts[locale] : undefined) ?? texts[fallback], field);

type TextsByLocale<Field extends string> = { get(locale: string): FieldTexts<Field> | undefined };

export const getLocalizedPropertyFromMap = <Field extends string>(
  texts: TextsByLocale<Field> | null | undefined,
  field: Field,
  locale: string | null | undefined,
  fallback = fallbackLanguage,
) => textIn((locale ? texts?.get(locale) : undefined) ?? texts?.get(fallback), field);
