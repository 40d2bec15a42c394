import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';

export type ListCellProps = Pick<ViewProps, 'style' | 'onLayout' | 'children'> & {
  onFocusCapture?: (event: FocusEvent) => void;
};

/** The frame that a list puts around each row. Phones have one of their own. */
export const ListCell: ((props: ListCellProps) => ReactNode) | undefined = undefined;
