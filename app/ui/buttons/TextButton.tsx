/*
 * Narrows `Button` to a borderless text button whose spinner replaces the title, with colour and
 * side margins taken from the navigation bar's theme.
 */
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';

import { type BaseButtonProps, Button } from './Button';

/**
 * Callers can set just these props of `Button`; the look stays fixed here.
 */
type Forwarded = 'color' | 'backgroundColor' | 'onPress' | 'purpose' | 'disabled' | 'loading';

type Props = Pick<BaseButtonProps, Forwarded> & {
  text: string;
  bold?: boolean;
};

/** This button is styled for use in a navigation bar. */
export const TextButton = ({ bold = false, color = navigationBarTheme.color, ...props }: Props) => (
  <Button
    {...props}
    type="text"
    replaceWithLoader
    textVariant={bold ? 'button-bold' : 'button'}
    color={color}
    style={{ marginHorizontal: navigationBarTheme.actionsMargin }}
  />
);
