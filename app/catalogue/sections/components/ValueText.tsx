import { Typography, type TypographyProps } from '@/ui/text/Typography';

/** The look that the values of all attributes share. */
export const ValueText = (props: TypographyProps) => (
  <Typography variant="subhead" adjustsFontSizeToFit {...props} />
);
