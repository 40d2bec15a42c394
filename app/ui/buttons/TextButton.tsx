import { navigationBarTheme } from '@/core/theme/navigationBarTheme';

import { type BaseButtonProps, Button } from './Button';

type Props = Pick<BaseButtonProps, 'color' | 'backgroundColor' | 'onPress' | 'disabled'> & {
  text: string;
  bold?: boolean;
};

/** This button is styled for use in a navigation bar. */
export const TextButton = ({ bold = false, color = navigationBarTheme.color, ...props }: Props) => (
  <Button
    {...props}
    type="text"
    textVariant={bold ? 'button-bold' : 'button'}
    color={color}
    style={{ marginHorizontal: navigationBarTheme.actionsMargin }}
  />
);
