import { isIOS } from '@/core/edition/layoutConstants';
import type { ColorName } from '@/core/theme/palette';
import { Typography } from '@/ui/text/Typography';

type Props = { children: string; color?: ColorName; margin?: number };

export const HeaderTitle = ({ children, color = 'onSurface', margin = 16 }: Props) => (
  <Typography
    role="heading"
    variant="headline"
    color={color}
    align={isIOS ? 'center' : 'left'}
    numberOfLines={1}
    style={{ marginHorizontal: margin }}
  >
    {children}
  </Typography>
);
