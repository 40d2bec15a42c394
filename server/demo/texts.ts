/** A text is in French and optionally English. French is the fallback. */
export type Texts = readonly [fr: string, en?: string];

/** Builds the list of translations of one field, in the API's format. */
export const localized = <Field extends string>(field: Field, [fr, en]: Texts) =>
  [{ locale: 'fr', [field]: fr }, ...(en === undefined ? [] : [{ locale: 'en', [field]: en }])] as ({
    locale: string;
  } & Record<Field, string>)[];
