import { useState } from 'react';

import { formatNumber } from '@/catalogue/sections/attributes/numberRange';
import { BaseTextField, type BaseTextFieldProps } from '@/ui/forms/fields/BaseTextField';

type Props = Pick<
  BaseTextFieldProps,
  'ref' | 'label' | 'labelVariant' | 'prefix' | 'suffix' | 'keyboardType' | 'unfocusedColor' | 'width'
> & {
  value: number | '';
  /** An empty field and 0 are both reported as an empty string. */
  onChangeValue: (value: number | '') => void;
};

/** Keyboards offer a comma or a point, depending on the device's region. */
const PARTIAL_NUMBER = /^-?[\d\s]{0,15}([.,]\d{0,2})?$/;

/** The text stays as typed until the field loses the focus, so that formatting never moves the caret. */
export const NumberTextField = ({ value, onChangeValue, ...props }: Props) => {
  const [typed, setTyped] = useState<string>();

  const changeText = (text: string) => {
    if (!PARTIAL_NUMBER.test(text)) return;
    setTyped(text);
    onChangeValue(Number(text.replace(/\s/g, '').replace(',', '.')) || '');
  };

  return (
    <BaseTextField
      {...props}
      value={typed ?? (value === '' ? '' : formatNumber(value))}
      onChangeText={changeText}
      onFocus={() => setTyped(undefined)}
    />
  );
};
