/*
 * Turns an attribute record into the `AttributeValue` subclass for its type. `builFromProps` runs
 * the whole chain: it localises label and value, collects them in `parts` and calls `build`, which
 * picks the class. The steps only store what they get, so their order doesn't matter, but `build`
 * reads whatever is there when it is called and needs a known type.
 */
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import type { AttributeRecord, TypedValue } from '../sectionRecord';
import {
  type AttributeType,
  BOOLEAN_ATTRIBUTE_TYPE,
  HTML_ATTRIBUTE_TYPE,
  NUMBER_RANGE_ATTRIBUTE_TYPE,
  ONE_TIME_INTERVAL_ATTRIBUTE_TYPE,
  RAW_TEXT_ATTRIBUTE_TYPE,
  SELECT_ATTRIBUTE_TYPE,
  TIME_INTERVALS_ATTRIBUTE_TYPE,
} from './attributeTypes';
import {
  type AttributeValue,
  BooleanAttributeValue,
  HtmlAttributeValue,
  NumberRangeAttributeValue,
  RawTextAttributeValue,
  SelectAttributeValue,
  TimeIntervalsAttributeValue,
} from './AttributeValue';

// The attribute type determines which value goes with which class.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type AttributeClass = new (...fields: ConstructorParameters<typeof AttributeValue<any>>) => AttributeValue;

/**
 * Both interval types share one class, since a single interval is also handled as a list. A new
 * attribute type needs an entry here, or `build` throws for it.
 */
const attributeClasses = new Map<string | undefined, AttributeClass>([
  [RAW_TEXT_ATTRIBUTE_TYPE, RawTextAttributeValue],
  [TIME_INTERVALS_ATTRIBUTE_TYPE, TimeIntervalsAttributeValue],
  [ONE_TIME_INTERVAL_ATTRIBUTE_TYPE, TimeIntervalsAttributeValue],
  [BOOLEAN_ATTRIBUTE_TYPE, BooleanAttributeValue],
  [HTML_ATTRIBUTE_TYPE, HtmlAttributeValue],
  [SELECT_ATTRIBUTE_TYPE, SelectAttributeValue],
  [NUMBER_RANGE_ATTRIBUTE_TYPE, NumberRangeAttributeValue],
]);

type Parts = {
  type?: AttributeType;
  label?: AttributeValue['label'];
  displayLabel: boolean;
  displayType?: AttributeValue['displayType'];
  displayAligment?: AttributeValue['displayAlignment'];
  displayOrder: number;
  value?: unknown;
};

/** Builds an attribute value step by step. */
export class AttributeBuilder {
  /**
   * These defaults cover the two fields that must have a value. The others may stay undefined,
   * though `build` fails without a type.
   */
  private readonly parts: Parts = { displayLabel: false, displayOrder: 0 };

  constructor(
    private readonly id: number,
    private readonly attributeID: number,
  ) {}

  static builFromProps(record: AttributeRecord, locale?: string | null) {
    return new AttributeBuilder(record.id, record.attribute_id)
      .forType(record.type)
      .withLabel(getLocalizedProperty(record.translations, 'label', locale))
      .withDisplayLabel(record.display_label)
      .withDisplayType(record.display_type)
      .withDisplayAligment(record.display_alignment)
      .withDisplayOrder(record.display_order)
      .withValue(AttributeBuilder.localizeAttributeValue(record, locale))
      .build();
  }

  /**
   * Reduces translated values to the text for one locale, so that the views needn't choose. With
   * "en", an option 2 translated as "Garage" in French and "Parking" in English becomes `{ id: 2,
   * content: 'Parking' }`.
   */
  static localizeAttributeValue({ type, value }: TypedValue, locale?: string | null) {
    switch (type) {
      case RAW_TEXT_ATTRIBUTE_TYPE:
      case HTML_ATTRIBUTE_TYPE:
        return getLocalizedProperty(value.translations, 'content', locale);
      case SELECT_ATTRIBUTE_TYPE:
        return value.map(({ id, translations }) => ({
          id,
          content: getLocalizedProperty(translations, 'content', locale),
        }));
      // Booleans and intervals hold no text to translate. A number range keeps its translations,
      // because its prefix and suffix are chosen only when it is formatted.
      default:
        return value;
    }
  }

  /**
   * Gives undefined for a type without a class, which the caller has to handle.
   */
  static attributeClassForType(type: string | undefined) {
    return attributeClasses.get(type);
  }

  forType(type: Parts['type']) {
    return this._setAndReturnInstance('type', type);
  }

  withLabel(label: Parts['label']) {
    return this._setAndReturnInstance('label', label);
  }

  withDisplayLabel(displayLabel: Parts['displayLabel']) {
    return this._setAndReturnInstance('displayLabel', displayLabel);
  }

  withDisplayType(displayType: Parts['displayType']) {
    return this._setAndReturnInstance('displayType', displayType);
  }

  withDisplayAligment(displayAligment: Parts['displayAligment']) {
    return this._setAndReturnInstance('displayAligment', displayAligment);
  }

  withDisplayOrder(displayOrder: Parts['displayOrder']) {
    return this._setAndReturnInstance('displayOrder', displayOrder);
  }

  withValue(value: Parts['value']) {
    return this._setAndReturnInstance('value', value);
  }

  build(): AttributeValue {
    const { type, label, displayLabel, displayType, displayAligment, displayOrder, value } = this.parts;
    const AttributeClass = AttributeBuilder.attributeClassForType(type);
    if (!AttributeClass) throw new Error(`There is no attribute of the type "${type}".`);
    // The arguments go by position and must follow the constructor of `AttributeValue`. The value
    // is typed as `any` there, so the compiler can't tell whether it suits the class.
    return new AttributeClass(
      this.id,
      this.attributeID,
      label,
      displayLabel,
      displayType,
      displayAligment,
      displayOrder,
      value,
    );
  }

  /**
   * Changes this builder and returns it, not a copy, so that calls can be chained. `Key` ties the
   * value to the type of the field it is stored in.
   */
  private _setAndReturnInstance<Key extends keyof Parts>(key: Key, value: Parts[Key]) {
    this.parts[key] = value;
    return this;
  }
}
