import { StyleSheet, Text, type TextStyle, View } from 'react-native';

import { fonts } from '@/core/edition/layoutConstants';
import { openSafeURL } from '@/core/links/openSafeURL';
import type { ColorName } from '@/core/theme/palette';
import type { TypographyVariant } from '@/core/theme/typographyVariants';

import { TextLink } from '../text/TextLink';
import { Typography } from '../text/Typography';
import { parseHtml } from './parseHtml';
import { type Block, type Run, toBlocks } from './toBlocks';

type Props = {
  html: string;
  variant?: TypographyVariant;
  color?: ColorName;
  align?: TextStyle['textAlign'];
};

/**
 * All untrusted HTML goes through this component. It renders only headings, paragraphs, lists, links and basic
 * formatting, all as native text.
 */
export const HtmlText = ({ html, variant = 'body', color, align }: Props) => (
  <View style={styles.text}>
    {toBlocks(parseHtml(html)).map((block, index) => (
      <HtmlBlock key={index} {...block} variant={variant} color={color} align={align} />
    ))}
  </View>
);

type HtmlBlockProps = Block & Omit<Props, 'html'>;

const HtmlBlock = ({ isHeading, marker, depth, runs, variant, ...textProps }: HtmlBlockProps) => {
  const text = (
    <Typography
      {...textProps}
      variant={isHeading ? 'headline' : variant}
      role={isHeading && 'heading'}
      selectable
      style={depth > 0 && styles.entryText}
    >
      {runs.map((run, index) => (
        <HtmlRun key={index} {...run} />
      ))}
    </Typography>
  );
  if (depth === 0) return text;
  return (
    <View style={[styles.entry, { marginLeft: INDENT * (depth - 1) }]}>
      <Typography {...textProps} variant={variant} align="right" style={styles.marker}>
        {marker}
      </Typography>
      {text}
    </View>
  );
};

const HtmlRun = ({ text, href, bold, italic, underline, struck }: Run) => {
  const style = [
    bold && styles.bold,
    italic && styles.italic,
    underline && styles.underline,
    struck && styles.struck,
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

const INDENT = 24;

const styles = StyleSheet.create({
  text: { gap: 10 },
  entry: { flexDirection: 'row', gap: 8 },
  marker: { minWidth: INDENT - 8 },
  entryText: { flex: 1 },
  bold: { fontFamily: fonts.RalewayBold },
  italic: { fontStyle: 'italic' },
  underline: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
});
