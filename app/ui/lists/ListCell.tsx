import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';

export type ListCellProps = Pick<ViewProps, 'style' | 'onLayout' | 'children'> & {
  onFocusCapture?: (event: FocusEvent) => void;
};

/** This wraps each row of a list on the web. Phones keep React Native's default wrapper. */
export const ListCell: ((props: ListCellProps) => ReactNode) | undefined = undefined;
