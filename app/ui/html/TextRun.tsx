import { StyleSheet, Text } from 'react-native';

import { openSafeURL } from '@/core/links/openSafeURL';
import { fonts } from '@/core/theme/fonts';

import { italicStyles } from '../fonts/italicStyles';
import { TextLink } from '../text/TextLink';
import type { Run } from './toBlocks';

/** Renders a stretch of rich text. It has to be nested in another text, whose font it inherits. */
export const TextRun = ({ text, href, bold, italic, underline, struck }: Run) => {
  const style = [
    bold && styles.bold,
    italic && italicStyles[bold ? 'bold' : 'regular'],
    underline && styles.underline,
    struck && (underline ? styles.underlinedAndStruck : styles.struck),
  ];
  if (href) {
    return (
      <TextLink onPress={() => void openSafeURL(href)} style={style}>
        {text}
      </TextLink>
    );
  }
  return style.some(Boolean) ? <Text style={style}>{text}</Text> : text;
};

const styles = StyleSheet.create({
  bold: { fontFamily: fonts.RalewayBold },
  underline: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  underlinedAndStruck: { textDecorationLine: 'underline line-through' },
});
