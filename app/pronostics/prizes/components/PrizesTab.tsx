/*
 * Renders the prizes of a tournament as native text inside the shared tournament page.
 * toPrizeBlocks first turns the untyped document into a flat list of blocks, then each block
 * becomes one Typography with a nested TextRun per run, and list items get a marker column beside
 * it. As the list is flat, the end of a list is found by looking at the next block: no next block,
 * or one without a marker, ends it.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';

import { isIOS } from '@/core/edition/layoutConstants';
import { fonts } from '@/core/theme/fonts';
import { TextRun } from '@/ui/html/TextRun';
import { Typography } from '@/ui/text/Typography';

import { TournamentPage } from '../../tournaments/components/TournamentPage';
import type { Tournament } from '../../tournaments/Tournament';
import { type PrizeBlock, toPrizeBlocks } from '../toPrizeBlocks';

export const PrizesTab = ({ venueTournament }: { venueTournament: Tournament }) => {
  const blocks = toPrizeBlocks(venueTournament.prizes);
  return (
    <TournamentPage venueTournament={venueTournament}>
      <View style={styles.prizes}>
        {blocks.map((block, index) => (
          <Block key={index} {...block} endsList={!blocks[index + 1]?.marker} />
        ))}
      </View>
    </TournamentPage>
  );
};

const Block = ({ type, align, marker, depth, runs, endsList }: PrizeBlock & { endsList: boolean }) => {
  // False becomes undefined here, so that a block other than a heading passes no role, and the
  // bold of its runs is left to the runs themselves.
  const isHeading = type.startsWith('header') || undefined;
  const text = (
    <Typography
      variant="callout"
      align={align}
      role={isHeading && 'heading'}
      selectable
      style={[styles.text, blockStyles[type]]}
    >
      {runs.map((run, index) => (
        <TextRun key={index} {...run} bold={run.bold || isHeading} />
      ))}
    </Typography>
  );
  // Only list items have a marker, so the depth of other blocks has no effect on their layout.
  if (!marker) return text;
  // The indent grows by 20 per level, so an item at depth 2 starts 40 from the left.
  return (
    <View style={[styles.listItem, { marginLeft: depth * INDENT }, endsList && styles.lastListItem]}>
      <Typography variant="callout" align="right" style={[styles.text, styles.marker]}>
        {marker}
      </Typography>
      {text}
    </View>
  );
};

/**
 * It must be declared above blockStyles, which reads it as soon as the module loads.
 */
const INDENT = 20;

const heading = (fontSize: number): TextStyle => ({
  fontFamily: fonts.RalewayBold,
  fontSize,
  lineHeight: fontSize + 6,
  marginTop: 4,
});

/**
 * The Record type demands an entry for each block type, so a type added to the parser won't
 * compile until it is styled here. These styles are applied after styles.text and win over it, as
 * the grey of a blockquote does. The flex of list items makes long text wrap beside its marker.
 */
const blockStyles = StyleSheet.create<Record<PrizeBlock['type'], TextStyle>>({
  unstyled: {},
  paragraph: {},
  'header-one': heading(26),
  'header-two': heading(22),
  'header-three': heading(19),
  'header-four': heading(17),
  'header-five': heading(16),
  'header-six': heading(14),
  'unordered-list-item': { flex: 1 },
  'ordered-list-item': { flex: 1 },
  'code-block': {
    padding: 8,
    fontFamily: isIOS ? 'Courier New' : 'monospace',
    backgroundColor: 'rgba(0, 0, 0, 0.05)',
  },
  blockquote: {
    marginLeft: INDENT,
    fontFamily: isIOS ? 'Georgia' : 'serif',
    fontStyle: 'italic',
    color: '#666',
  },
});

const styles = StyleSheet.create({
  prizes: { gap: 10, paddingVertical: 20, paddingHorizontal: 30 },
  text: { color: '#23282c' },
  listItem: { flexDirection: 'row', gap: 8 },
  lastListItem: { marginBottom: 10 },
  marker: { minWidth: 18 },
});
