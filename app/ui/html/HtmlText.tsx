import { StyleSheet, type TextStyle, View } from 'react-native';

import type { ColorName } from '@/core/theme/palette';
import type { TypographyVariant } from '@/core/theme/typographyVariants';

import { Typography } from '../text/Typography';
import { parseHtml } from './parseHtml';
import { TextRun } from './TextRun';
import { type Block, toBlocks } from './toBlocks';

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
        <TextRun key={index} {...run} bold={run.bold || isHeading} />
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

const INDENT = 24;

const styles = StyleSheet.create({
  text: { gap: 10 },
  entry: { flexDirection: 'row', gap: 8 },
  marker: { minWidth: INDENT - 8 },
  entryText: { flex: 1 },
});
