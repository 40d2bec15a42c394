/** French and English. French stands for everybody; the English may be missing. */
export type Texts = readonly [fr: string, en?: string];

/** The localized list of one field, as all answers carry it. */
export const localized = <Field extends string>(field: Field, [fr, en]: Texts) =>
  [{ locale: 'fr', [field]: fr }, ...(en === undefined ? [] : [{ locale: 'en', [field]: en }])] as ({
    locale: string;
  } & Record<Field, string>)[];
