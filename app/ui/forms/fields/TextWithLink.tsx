import type { Ref } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { stylesForVariantInCurrentTheme } from '@/core/theme/currentTheme';

import type { AnimatedComponent } from '../../animation/useAnimations';
import { TextLink } from '../../text/TextLink';
import { Typography, type TypographyProps } from '../../text/Typography';

const MARKER = '{0}';

type Props = Omit<TypographyProps, 'children' | 'ref'> & {
  ref?: Ref<AnimatedComponent>;
  /** Each "{0}" in it gives way to the link. */
  template: string;
  link?: string;
  onLinkPress?: () => void;
  /** In place of the small bold letters that suit the label of a switch. */
  linkStyle?: StyleProp<TextStyle>;
};

/** A sentence with a link in its middle, whose place depends on the language. */
export const TextWithLink = ({ template, link, onLinkPress, linkStyle = LINK_STYLE, ...props }: Props) => {
  if (!link) return <Typography {...props}>{template}</Typography>;
  const [start, ...rest] = template.split(MARKER);
  return (
    <Typography {...props}>
      {start}
      {rest.map((text, index) => [
        <TextLink key={index} onPress={() => onLinkPress?.()} style={linkStyle}>
          {link}
        </TextLink>,
        text,
      ])}
    </Typography>
  );
};

const LINK_STYLE = stylesForVariantInCurrentTheme('footnote-bold', 'Typography');
