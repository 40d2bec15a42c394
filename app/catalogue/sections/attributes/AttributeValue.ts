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

/** What an item says about one attribute, in the user's language. */
export abstract class AttributeValue<Value = unknown> {
  /** Only its name: items are read where nothing is drawn. `AttributeValueView` draws it. */
  abstract readonly valueViewComponent: ValueViewName;

  constructor(
    readonly id: number,
    /** The attribute itself: the same for all items that have it. */
    readonly attributeID: number,
    readonly label: string | null | undefined,
    readonly displayLabel: boolean,
    readonly displayType: DisplayType | undefined,
    /** Of label and value together, or of one and then the other: "left_right". */
    readonly displayAlignment: string | null | undefined,
    readonly displayOrder: number,
    readonly value: Value,
  ) {}

  /** Only plain texts are searched. */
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
