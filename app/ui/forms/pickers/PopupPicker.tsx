import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { fallbackLanguage, translatorFor } from '@/localisation/i18n';

import { PickerButton } from './PickerButton';
import type { PickerItem } from './PickerItem';
import { PickerList, type PickerListHandle } from './PickerList';

export type PopupPickerProps<Value> = {
  ref?: Ref<{
    /** The same as if the user had confirmed this value. */
    selectValue(value: Value): void;
  }>;
  value?: Value | null;
  onValueChange?: (value: Value) => void;
  /** Shown while nothing is chosen. It is also the title of the list. */
  placeHolderText: string;
  items?: readonly PickerItem<Value>[];
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  locale?: string;
  alternativeDesign?: boolean;
  /** What is chosen here, for those who can't see the caption above. */
  accessibilityLabel?: string;
};

/** Shows the chosen option and opens the list of all. The choice belongs to the owner. */
export const PopupPicker = <Value,>({
  ref,
  value,
  onValueChange,
  placeHolderText,
  items = [],
  disabled = false,
  style,
  locale = fallbackLanguage,
  alternativeDesign,
  accessibilityLabel,
}: PopupPickerProps<Value>) => {
  const popup = useRef<PickerListHandle>(null);
  useImperativeHandle(ref, () => ({ selectValue: (chosen) => onValueChange?.(chosen) }), [onValueChange]);

  const hasOptions = items.length > 0;
  const selected = items.find((item) => item.value === value);
  const label = hasOptions
    ? (selected?.label ?? placeHolderText)
    : translatorFor(locale)('picker_no_available_options');

  return (
    <>
      <PickerList
        popupRef={popup}
        selectedValue={value}
        title={placeHolderText}
        items={items}
        onValueSelect={onValueChange}
        locale={locale}
      />
      <PickerButton
        label={label}
        accessibilityLabel={accessibilityLabel}
        disabled={disabled || !hasOptions}
        onPress={() => popup.current?.show()}
        style={style}
        alternativeDesign={alternativeDesign}
      />
    </>
  );
};
