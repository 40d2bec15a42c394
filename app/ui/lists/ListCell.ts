import type { ComponentType } from 'react';
import type { CellRendererProps } from 'react-native';

/** The frame that a list puts around each row. Phones have one of their own. */
export const ListCell: ComponentType<CellRendererProps<unknown>> | undefined = undefined;
