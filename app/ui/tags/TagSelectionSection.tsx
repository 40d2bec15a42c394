import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TitledSection } from '../layout/TitledSection';
import { TagChip } from './TagChip';

type TagOption = { id: string; name: string };

type Props = {
  ref?: Ref<{ reset(): void }>;
  title?: string;
  items?: readonly TagOption[];
  /** A filter's type: the default one lets a single option be selected, every other any number. */
  type?: string;
  /** Ids of the selected options. The selection belongs to the owner. */
  selectedItems?: { has(id: string): boolean };
  onSelectItem?: (id: string) => void;
  onUnselectItem?: (id: string) => void;
  /** Asks to empty the selection. */
  resetItems?: () => void;
};

/** Options to choose among, in one row that scrolls or, opened, in as many as they need. */
export const TagSelectionSection = ({
  ref,
  title = '',
  items = [],
  type = 'SINGLE_TAGS_SELECTION',
  selectedItems,
  onSelectItem,
  onUnselectItem,
  resetItems,
}: Props) => {
  const [expanded, setExpanded] = useState(false);
  useImperativeHandle(ref, () => ({ reset: () => resetItems?.() }), [resetItems]);

  const choose = (id: string) => {
    const isSelected = selectedItems?.has(id) ?? false;
    if (type === 'SINGLE_TAGS_SELECTION') {
      resetItems?.();
      if (!isSelected) onSelectItem?.(id);
    } else if (isSelected) onUnselectItem?.(id);
    else onSelectItem?.(id);
  };

  const chips = items.map(({ id, name }, index) => (
    <View key={id} style={expanded ? styles.wrappedChip : styles.chip}>
      <TagChip
        index={index}
        id={id}
        name={name}
        selected={selectedItems?.has(id)}
        onSelectItem={choose}
        usesAlternativeStyleWhenNotSelected
        nonSelectedTextColor="primary"
        selectedBorderRadius={4}
      />
    </View>
  ));

  return (
    <TitledSection
      title={title}
      hasRightButton
      rightButtonIcon={expanded ? 'arrow-up-simple' : 'arrow-down-simple'}
      onRightButtonPress={() => setExpanded(!expanded)}
      isExpanded={expanded}
      style={styles.section}
    >
      {expanded ? (
        <View style={styles.rows}>{chips}</View>
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.rowContent}
        >
          {chips}
        </ScrollView>
      )}
    </TitledSection>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 24 },
  // The row would cut off what reaches beyond it, also the part of the chips' touch area that nobody sees.
  row: { flexGrow: 0, marginTop: 5, marginBottom: -5 },
  rowContent: { paddingHorizontal: 12, paddingVertical: 5 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12 },
  chip: { marginHorizontal: 1 },
  wrappedChip: { marginHorizontal: 1, marginTop: 10 },
});
