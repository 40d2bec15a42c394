/*
 * Renders a text with the parts that match a term in bold. The runs from splitAtTerm alternate
 * between unmatched and matched, so odd positions are matches: 'Café des Cafetiers' at 'CAF'
 * starts with an empty run, then a bold 'Caf'.
 */
import type { TypographyVariant } from '@/core/theme/typographyVariants';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

import { splitAtTerm } from '../splitAtTerm';

type Props = Pick<TypographyProps, 'variant' | 'color' | 'numberOfLines' | 'style'> & {
  text: string;
  highlightTerm: string;
  variantBold?: TypographyVariant;
};

export const HighlightedText = ({
  text,
  highlightTerm,
  variant = 'footnote',
  variantBold = 'footnote-bold',
  ...props
}: Props) => (
  <Typography variant={variant} {...props}>
    {splitAtTerm(text, highlightTerm).map((run, index) =>
      index % 2 === 0 ? (
        run
      ) : (
        <Typography key={index} variant={variantBold}>
          {run}
        </Typography>
      ),
    )}
  </Typography>
);
