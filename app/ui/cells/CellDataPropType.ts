import type { ReactElement } from 'react';

import type { ColorName } from '@/core/theme/palette';

import type { IconProps } from '../icons/Icon';

export type CellID = number | string;

/** The record that a cell shows. */
export type CellDataPropType = {
  id: CellID;
  /** The model behind the row. Swipe actions get it back. */
  item?: unknown;
  /** The address of a picture, or the name of an icon. */
  image?: string | null;
  overline?: string | null;
  title?: string | null;
  /** Stands right after the title. */
  notificationIcon?: ReactElement | null;
  /** Of an item of the professional's own: shown as a badge. */
  status?: string | null;
  description?: string | readonly string[] | null;
  meta?: string | null;
  trailingIcon?: IconProps['icon'] | null;
  trailingIconText?: string | null;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
  disabled?: boolean;
  backgroundColor?: ColorName;
  checkBoxValue?: boolean;
  /** For rows of which one is chosen: says which one to those who can't see its mark. */
  isSelected?: boolean;
} & (
  | { trailingIconColor?: ColorName; trailingIconNativeColor?: undefined }
  | { trailingIconColor?: undefined; trailingIconNativeColor?: string }
);

/** What a button does that a swipe to the left reveals. */
export type SwipeActionPropType = {
  icon: IconProps['icon'];
  /** What pressing it does, in the reader's language. */
  accessibilityLabel: string;
  /** A method, so that it may name the type of the list's own models. */
  handler(id: CellID, item: unknown): void;
};
