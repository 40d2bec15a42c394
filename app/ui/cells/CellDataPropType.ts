import type { ReactElement } from 'react';

import type { ColorName } from '@/core/theme/palette';

import type { IconProps } from '../icons/Icon';

export type CellID = number | string;

export type CellDataPropType = {
  id: CellID;
  /** Swipe actions receive this model back in their handler. */
  item?: unknown;
  /** This is either an image URL or an icon name. */
  image?: string | null;
  overline?: string | null;
  title?: string | null;
  /** This element is rendered right after the title. */
  notificationIcon?: ReactElement | null;
  /** The review status of a professional's own item is shown as a badge. */
  status?: string | null;
  description?: string | readonly string[] | null;
  meta?: string | null;
  trailingIcon?: IconProps['icon'] | null;
  trailingIconText?: string | null;
  /** The row is not pressable without this. */
  onPress?: () => void;
  disabled?: boolean;
  backgroundColor?: ColorName;
  checkBoxValue?: boolean;
  /** In a single-choice list, this tells screen readers which row is selected. */
  isSelected?: boolean;
} & (
  | { trailingIconColor?: ColorName; trailingIconNativeColor?: undefined }
  | { trailingIconColor?: undefined; trailingIconNativeColor?: string }
);

/** A swipe action is a button that swiping the row to the left reveals. */
export type SwipeActionPropType = {
  icon: IconProps['icon'];
  /** The label must already be translated. */
  accessibilityLabel: string;
  /** Method parameters are bivariant, so a caller may narrow `item` to its own model type. */
  handler(id: CellID, item: unknown): void;
};
