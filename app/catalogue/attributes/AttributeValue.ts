import type { ComponentType } from 'react';

import { textMatchesSearch } from '@/core/texts/textMatchesSearch';

import { BooleanValueView } from '../components/BooleanValueView';
import { HtmlValueView } from '../components/HtmlValueView';
import { NumberRangeValueView } from '../components/NumberRangeValueView';
import { RawTextValueView } from '../components/RawTextValueView';
import { SelectValueView } from '../components/SelectValueView';
import { TimeIntervalsValueView } from '../components/TimeIntervalsValueView';
import type { ValueViewProps } from '../components/ValueViewProps';
import type { NumberRangeValueRecord, TimeInterval } from '../sectionRecord';
import type { DisplayType } from './displayTypes';

/** What an item says about one attribute, in the user's language. */
export abstract class AttributeValue<Value = unknown> {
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

  /** Draws the value of this kind of attribute: other kinds have other values. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  abstract get valueViewComponent(): ComponentType<ValueViewProps<any>>;
}

type LocalizedText = string | null | undefined;

export class RawTextAttributeValue extends AttributeValue<LocalizedText> {
  override matchesSearchText(text: string) {
    return textMatchesSearch(this.value, text);
  }

  get valueViewComponent() {
    return RawTextValueView;
  }
}

export class HtmlAttributeValue extends AttributeValue<LocalizedText> {
  get valueViewComponent() {
    return HtmlValueView;
  }
}

export class BooleanAttributeValue extends AttributeValue<boolean> {
  get valueViewComponent() {
    return BooleanValueView;
  }
}

export class TimeIntervalsAttributeValue extends AttributeValue<readonly TimeInterval[]> {
  get valueViewComponent() {
    return TimeIntervalsValueView;
  }
}

export type SelectedOption = { id: number; content: LocalizedText };

export class SelectAttributeValue extends AttributeValue<readonly SelectedOption[]> {
  get valueViewComponent() {
    return SelectValueView;
  }
}

export class NumberRangeAttributeValue extends AttributeValue<NumberRangeValueRecord> {
  get valueViewComponent() {
    return NumberRangeValueView;
  }
}
