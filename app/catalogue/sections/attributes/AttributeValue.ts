import { textMatchesSearch } from '@/core/texts/textMatchesSearch';

import type { NumberRangeValueRecord, TimeInterval } from '../sectionRecord';
import type { DisplayType } from './displayTypes';

export type ValueViewName =
  | 'BooleanValueView'
  | 'HtmlValueView'
  | 'NumberRangeValueView'
  | 'RawTextValueView'
  | 'SelectValueView'
  | 'TimeIntervalsValueView';

/** This is an item's value for one attribute, in the user's language. */
export abstract class AttributeValue<Value = unknown> {
  /** Models must not import components, so this is only a name. `AttributeValueView` renders it. */
  abstract readonly valueViewComponent: ValueViewName;

  constructor(
    readonly id: number,
    /** The attribute's definition is the same for all items. */
    readonly attributeID: number,
    readonly label: string | null | undefined,
    readonly displayLabel: boolean,
    readonly displayType: DisplayType | undefined,
    /** It aligns label and value together, or each in turn, as in "left_right". */
    readonly displayAlignment: string | null | undefined,
    readonly displayOrder: number,
    readonly value: Value,
  ) {}

  /** Only plain text attributes are searchable. */
  matchesSearchText(_text: string) {
    return false;
  }
}

type LocalizedText = string | null | undefined;

export class RawTextAttributeValue extends AttributeValue<LocalizedText> {
  readonly valueViewComponent = 'RawTextValueView';

  override matchesSearchText(text: string) {
    return textMatchesSearch(this.value, text);
  }
}

export class HtmlAttributeValue extends AttributeValue<LocalizedText> {
  readonly valueViewComponent = 'HtmlValueView';
}

export class BooleanAttributeValue extends AttributeValue<boolean> {
  readonly valueViewComponent = 'BooleanValueView';
}

export class TimeIntervalsAttributeValue extends AttributeValue<readonly TimeInterval[]> {
  readonly valueViewComponent = 'TimeIntervalsValueView';
}

export type SelectedOption = { id: number; content: LocalizedText };

export class SelectAttributeValue extends AttributeValue<readonly SelectedOption[]> {
  readonly valueViewComponent = 'SelectValueView';
}

export class NumberRangeAttributeValue extends AttributeValue<NumberRangeValueRecord> {
  readonly valueViewComponent = 'NumberRangeValueView';
}
