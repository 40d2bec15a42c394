import { openSafeURL } from '@/core/links/openSafeURL';
import type { TypographyVariant } from '@/core/theme/typographyVariants';
import { TextLink } from '@/ui/text/TextLink';
import { Typography } from '@/ui/text/Typography';

import { textParts } from '../textParts';

type Props = {
  text: string;
  /** Only this many characters are shown, followed by `cutMark` when there are more. */
  length?: number;
  cutMark?: string;
  variant?: TypographyVariant;
};

/** Renders what somebody wrote as plain text, in which only web addresses can be pressed. */
export const EntryText = ({ text, length = text.length, cutMark = '... ', variant = 'footnote' }: Props) => (
  <Typography variant={variant}>
    {textParts(text, length).map(({ text: part, url }, index) =>
      url ? (
        <TextLink key={index} onPress={() => void openSafeURL(url)}>
          {part}
        </TextLink>
      ) : (
        part
      ),
    )}
    {length < text.length && cutMark}
  </Typography>
);
