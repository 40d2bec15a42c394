import type { Ref } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { stylesForVariantInCurrentTheme } from '@/core/theme/currentTheme';

import type { AnimatedComponent } from '../../animation/useAnimations';
import { TextLink } from '../../text/TextLink';
import { Typography, type TypographyProps } from '../../text/Typography';

const MARKER = '{0}';

type Props = Omit<TypographyProps, 'children' | 'ref'> & {
  ref?: Ref<AnimatedComponent>;
  /** The link replaces each "{0}" in the template. */
  template: string;
  link?: string;
  onLinkPress?: () => void;
  /** This replaces the default small bold font, which suits a switch's label. */
  linkStyle?: StyleProp<TextStyle>;
};

/** The link's position in the sentence differs between languages, so it is marked in a template. */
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
