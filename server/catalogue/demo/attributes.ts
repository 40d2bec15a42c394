/*
 * Defines the attributes that catalogue items can have and turns them into the records the app
 * reads. Each helper returns a definition together with a value function that ties content to that
 * same definition object. Templates group attributes into sections: sectionTemplate describes
 * everything a category offers, and section fills a template with the values of one item. Ids are
 * computed from one another by multiplication, so the numbers chosen here must stay within the
 * ranges those formulas leave free.
 */
import { localized, type Texts } from '../../demo/texts';
import { cuisineNames } from './places/cuisines';

const FIELD_TYPES = {
  raw_text_field: { id: 1, model: 'RawTextField' },
  html_field: { id: 2, model: 'HtmlField' },
  boolean_field: { id: 3, model: 'BooleanField' },
  select_field: { id: 4, model: 'SelectField' },
  number_range_field: { id: 5, model: 'NumberRangeField' },
  timeinterval_field: { id: 6, model: 'TimeIntervalField' },
  two_timeinterval_field: { id: 7, model: 'TwoTimeIntervalField' },
} as const;

type FieldType = keyof typeof FIELD_TYPES;
/**
 * Options are present for select fields and range for number ranges. The order of the options
 * matters, because their ids come from their positions.
 */
export type Definition = {
  id: number;
  type: FieldType;
  label: Texts;
  defaultLabel?: string;
  options?: Texts[];
  range?: { min: number; max: number; step: number; suffix: Texts };
};

/**
 * The definition is held by reference, and section() compares that reference to find the value, so
 * a copied definition would no longer match.
 */
export type AttributeValue = { definition: Definition; attributable: Record<string, unknown> };

/**
 * Option ids are the attribute's id times 100 plus the position: the third option of attribute 144
 * is 14402, and dividing by 100 and rounding down gives 144 again. A select can therefore have at
 * most 100 options before its ids run into those of the next attribute.
 */
const OPTION_STEP = 100;

/** Returns the attribute that an option belongs to. */
export const attributeOfOption = (optionID: number): number => Math.floor(optionID / OPTION_STEP);

/**
 * Returns undefined for an attribute without options, which drops the field from the JSON of a
 * section template. The filters send an empty list instead.
 */
export const optionsOf = ({ id, options }: Definition) =>
  options?.map((option, index) => ({
    id: id * OPTION_STEP + index,
    attribute_id: id,
    content: option[0],
    translations: localized('content', option),
  }));

const rangeOf = ({ range }: Definition) =>
  range && {
    min_value: range.min,
    max_value: range.max,
    step_value: range.step,
    prefix: '',
    suffix: range.suffix[0],
    translations: localized('suffix', range.suffix).map((entry) => ({ prefix: '', ...entry })),
  };

const isWide = ({ type }: Definition) => type === 'html_field';

/**
 * The index is the attribute's position in its template and starts at 0, while the order shown to
 * the app starts at 1.
 */
const display = (definition: Definition, index: number) => ({
  mobile_display_attribute_label: !isWide(definition),
  mobile_display_type: isWide(definition) ? 'full_col' : 'split_col',
  mobile_display_alignment: isWide(definition) ? 'left' : 'left_right',
  mobile_display_order_in_section: index + 1,
});

const text = (id: number, label: Texts) => {
  const definition: Definition = { id, type: 'raw_text_field', label };
  const value = (content: Texts): AttributeValue => ({
    definition,
    attributable: { translations: localized('content', content) },
  });
  return { definition, value };
};

const html = (id: number, label: Texts) => {
  // The definition is changed in place rather than copied, because the value function from text()
  // has already captured this object. Its values thus carry the HTML type too.
  const { value, definition } = text(id, label);
  definition.type = 'html_field';
  return { definition, value };
};

const yesNo = (id: number, label: Texts) => {
  const definition: Definition = { id, type: 'boolean_field', label };
  return { definition, value: (value: boolean): AttributeValue => ({ definition, attributable: { value } }) };
};

/**
 * An index that has no option adds nothing to the items, since flatMap flattens the empty array
 * away.
 */
const select = (id: number, label: Texts, options: Texts[]) => {
  const definition: Definition = { id, type: 'select_field', label, options };
  /** Takes the indexes of the selected options. */
  const value = (...chosen: number[]): AttributeValue => ({
    definition,
    attributable: { items: chosen.flatMap((index) => optionsOf(definition)?.[index] ?? []) },
  });
  return { definition, value };
};

/**
 * The range describes the scale that the app gets, and the value is not checked against it, so
 * callers keep prices between min and max. The suffix is euros unless another one is given.
 */
const number = (
  id: number,
  label: Texts,
  min: number,
  max: number,
  step: number,
  suffix: Texts = [' €', ' €'],
) => {
  const definition: Definition = { id, type: 'number_range_field', label, range: { min, max, step, suffix } };
  return { definition, value: (value: number): AttributeValue => ({ definition, attributable: { value } }) };
};

const interval = (id: number, label: Texts) => {
  const definition: Definition = { id, type: 'timeinterval_field', label };
  const value = (from: string, to: string): AttributeValue => ({
    definition,
    attributable: { time_from: from, time_to: to },
  });
  return { definition, value };
};

/**
 * Opening hours of one day, with an empty list for a closed day.
 */
export type DayHours = [from: string, to: string][];

const day = (id: number, weekday: string, label: Texts) => {
  const definition: Definition = { id, type: 'two_timeinterval_field', label, defaultLabel: weekday };
  // Only the first two intervals are used. With [['12:00', '14:00']] the first pair is filled and
  // the second is null, and a closed day gives four nulls.
  const value = ([first, second]: DayHours): AttributeValue => ({
    definition,
    attributable: {
      time_1_from: first?.[0] ?? null,
      time_1_to: first?.[1] ?? null,
      time_2_from: second?.[0] ?? null,
      time_2_to: second?.[1] ?? null,
    },
  });
  return { definition, value };
};

/** The week starts on Sunday, as in `Date.getDay()`. */
export const weekdays = [
  day(107, 'sunday', ['Dimanche', 'Sunday']),
  day(101, 'monday', ['Lundi', 'Monday']),
  day(102, 'tuesday', ['Mardi', 'Tuesday']),
  day(103, 'wednesday', ['Mercredi', 'Wednesday']),
  day(104, 'thursday', ['Jeudi', 'Thursday']),
  day(105, 'friday', ['Vendredi', 'Friday']),
  day(106, 'saturday', ['Samedi', 'Saturday']),
];

/**
 * Ids must be unique across these attributes and the weekdays, since the lookup by id keeps only
 * the last of two equal ones. They must also stay below 1000, because the id of a stored value is
 * the item's id times 1000 plus this id: attribute 151 of item 301 gives 301151.
 */
export const attributes = {
  phone: text(111, ['Téléphone', 'Phone']),
  email: text(112, ['E-mail', 'E-mail']),
  website: text(113, ['Site web', 'Website']),
  stepFree: yesNo(114, ['Accès de plain-pied', 'Step-free access']),
  transport: text(115, ['Comment venir', 'Getting there']),

  cuisine: select(121, ['Cuisine', 'Cuisine'], cuisineNames),
  menuPrice: number(122, ['Le menu', 'Set menu'], 8, 70, 1),
  vegetarian: yesNo(123, ['Plats végétariens', 'Vegetarian dishes']),
  terrace: yesNo(124, ['Terrasse', 'Terrace']),
  chefsWord: html(125, ['Le mot de la cuisine', 'A word from the kitchen']),

  happyHour: interval(131, ['Happy hour', 'Happy hour']),
  glassPrice: number(132, ['Le verre', 'A glass'], 3, 16, 0.5),
  cupPrice: number(133, ['La tasse', 'A cup'], 1, 8, 0.5),

  nightPrice: number(141, ['La nuit à partir de', 'A night from'], 25, 320, 5),
  pets: yesNo(142, ['Animaux bienvenus', 'Pets welcome']),
  breakfast: interval(143, ['Petit déjeuner', 'Breakfast']),
  services: select(
    144,
    ['Services', 'Services'],
    [
      ['Parking', 'Parking'],
      ['Climatisation', 'Air conditioning'],
      ['Garage à vélos', 'Bicycle storage'],
      ['Jardin', 'Garden'],
      ['Spa', 'Spa'],
    ],
  ),

  entryPrice: number(151, ['Entrée', 'Admission'], 0, 60, 1),
  free: yesNo(152, ['Entrée libre', 'Free admission']),
  booking: text(153, ['Réservation', 'Booking']),
  programme: html(154, ['Au programme', 'Programme']),

  level: select(
    161,
    ['Niveau', 'Level'],
    [
      ['Débutant', 'Beginner'],
      ['Intermédiaire', 'Intermediate'],
      ['Confirmé', 'Advanced'],
    ],
  ),
  trial: yesNo(162, ['Séance d’essai offerte', 'Free trial session']),
};

/**
 * This type names only the definition, so that attributes whose value functions take different
 * arguments fit into one list.
 */
type Attribute = { definition: Definition };
type Template = { id: number; slug: string; label: Texts; isCollapsable: boolean; attributes: Attribute[] };

/**
 * The id does double duty, as it is also the position of the section on the page. It must stay
 * below 10, because section() adds it to ten times the item's id.
 */
const template = (
  id: number,
  slug: string,
  label: Texts,
  offered: Attribute[],
  isCollapsable = false,
): Template => ({ id, slug, label, isCollapsable, attributes: offered });

const a = attributes;
/**
 * The list above begins with Sunday to suit getDay(), but the app shows Monday first, so Sunday is
 * split off and appended to the hours template. Monday then has display order 1 and Sunday 7.
 */
const [sunday, ...workdays] = weekdays;

/** The templates define which sections and attributes the items of a category can have. */
export const templates = {
  hours: template(
    1,
    'opening_hours',
    ['Horaires', 'Opening hours'],
    [...workdays, ...(sunday ? [sunday] : [])],
    true,
  ),
  contact: template(
    2,
    'practical_information',
    ['Infos pratiques', 'Good to know'],
    [a.phone, a.email, a.website, a.transport, a.stepFree],
  ),
  table: template(
    3,
    'at_the_table',
    ['À table', 'At the table'],
    [a.cuisine, a.menuPrice, a.vegetarian, a.terrace, a.chefsWord],
  ),
  drinks: template(4, 'drinks', ['Au comptoir', 'At the bar'], [a.happyHour, a.glassPrice, a.terrace]),
  rooms: template(5, 'rooms', ['Séjour', 'Your stay'], [a.nightPrice, a.breakfast, a.services, a.pets]),
  cups: template(8, 'cups', ['Au comptoir', 'At the counter'], [a.cupPrice, a.terrace]),
  visit: template(6, 'visit', ['Billets', 'Tickets'], [a.free, a.entryPrice, a.booking, a.programme]),
  training: template(7, 'training', ['Pratique', 'Training'], [a.level, a.trial, a.entryPrice]),
};

/**
 * Lists every attribute on offer, whether or not an item has a value for it. The positions come
 * from the same template list as in section(), so both give an attribute the same display order.
 */
export const sectionTemplate = (
  categoryID: number,
  { id, slug, label, isCollapsable, attributes: offered }: Template,
) => ({
  id,
  slug,
  mobile_display_collapsable: isCollapsable,
  pivot: { category_id: categoryID },
  translations: localized('label', label),
  attributes: offered.map(({ definition }, index) => ({
    id: definition.id,
    field_type: { id: FIELD_TYPES[definition.type].id, slug: definition.type },
    default_label: definition.defaultLabel,
    pivot: display(definition, index),
    translations: localized('label', definition.label),
    items: optionsOf(definition),
    range: rangeOf(definition),
  })),
});

/** An attribute filter has the attribute's own id, which the app sends back in its queries. */
export const filterAttribute = ({ definition }: Attribute) => ({
  id: definition.id,
  field_type_id: FIELD_TYPES[definition.type].id,
  items: (optionsOf(definition) ?? []).map(({ id, translations }) => ({ id, translations })),
  translations: localized('label', definition.label),
  range: rangeOf(definition),
});

/**
 * Covers the weekdays as well as the named attributes, so an id from either group can be resolved.
 * Unknown ids give undefined.
 */
const definitions = new Map(
  [...weekdays, ...Object.values(attributes)].map(({ definition }) => [definition.id, definition]),
);

export const findDefinition = (id: number) => definitions.get(id);

/** Builds one stored value of a section. The item's id makes the id of the value unique. */
export const attributeValueRecord = (
  itemID: number,
  { definition, attributable }: AttributeValue,
  index: number,
) => ({
  id: itemID * 1000 + definition.id,
  attributable_type: `DataManagement\\Models\\${FIELD_TYPES[definition.type].model}`,
  ...display(definition, index),
  attribute: {
    id: definition.id,
    default_label: definition.defaultLabel,
    translations: localized('label', definition.label),
    range: rangeOf(definition),
  },
  attributable,
});

/**
 * The type follows the builder, and stored items use it, so a field added to the result below also
 * changes the type Item.
 */
export type Section = ReturnType<typeof section>;

/**
 * Section 6 of item 301 gets the id 3016 and display order 6.
 */
export const section = (
  itemID: number,
  { id, slug, label, isCollapsable, attributes: offered }: Template,
  values: AttributeValue[],
) => ({
  id: itemID * 10 + id,
  slug,
  mobile_display_order: id,
  mobile_display_collapsable: isCollapsable,
  translations: localized('label', label),
  attribute_values: offered.flatMap(({ definition }, index) => {
    // The template decides the order and the caller's order has no effect. A missing value leaves
    // a gap: a visit section with only free and programme has the display orders 1 and 4. A value
    // whose attribute the template doesn't offer is left out without an error, and the first of
    // two values for one attribute wins.
    const value = values.find((given) => given.definition === definition);
    return value ? attributeValueRecord(itemID, value, index) : [];
  }),
});
