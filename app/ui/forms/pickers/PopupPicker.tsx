import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { fallbackLanguage, translatorFor } from '@/localisation/i18n';

import { PickerButton } from './PickerButton';
import type { PickerItem } from './PickerItem';
import { PickerList, type PickerListHandle } from './PickerList';

export type PopupPickerProps<Value> = {
  ref?: Ref<{
    /** This acts as if the user had confirmed the value. */
    selectValue(value: Value): void;
  }>;
  value?: Value | null;
  onValueChange?: (value: Value) => void;
  /** The placeholder doubles as the title of the list. */
  placeHolderText: string;
  items?: readonly PickerItem<Value>[];
  /** The button shows this while there are no options. */
  noOptionsText?: string;
  /** The options failed to load, and the button tries again. */
  onRetry?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  locale?: string;
  alternativeDesign?: boolean;
  /** Screen readers announce this before the value, because the caption above is not linked to the button. */
  accessibilityLabel?: string;
};

/** This controlled picker shows the selected option and opens a dialog with all of them. */
export const PopupPicker = <Value,>({
  ref,
  value,
  onValueChange,
  placeHolderText,
  items = [],
  noOptionsText,
  onRetry,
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
  const noOptionsKey = onRetry ? 'general_text_retry' : 'picker_no_available_options';
  const label = hasOptions
    ? (selected?.label ?? placeHolderText)
    : (noOptionsText ?? translatorFor(locale)(noOptionsKey));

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
        disabled={disabled || !(hasOptions || onRetry)}
        onPress={onRetry ?? (() => popup.current?.show())}
        style={style}
        alternativeDesign={alternativeDesign}
      />
    </>
  );
};
