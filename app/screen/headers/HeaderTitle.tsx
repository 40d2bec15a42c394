import { isIOS } from '@/core/edition/layoutConstants';
import type { ColorName } from '@/core/theme/palette';
import { Typography } from '@/ui/text/Typography';

type Props = { children: string; color?: ColorName; margin?: number };

/** A title that is too long for a narrow phone takes a second line, which the lowest header still has room for. */
export const HeaderTitle = ({ children, color = 'onSurface', margin = 16 }: Props) => (
  <Typography
    role="heading"
    variant="headline"
    color={color}
    align={isIOS ? 'center' : 'left'}
    numberOfLines={2}
    style={{ marginHorizontal: margin, lineHeight: 20 }}
  >
    {children}
  </Typography>
);
