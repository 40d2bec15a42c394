import { Typography, type TypographyProps } from '@/ui/text/Typography';

/** All attribute values share this text style. */
export const ValueText = (props: TypographyProps) => (
  <Typography variant="subhead" adjustsFontSizeToFit {...props} />
);
