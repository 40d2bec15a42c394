import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TitledSection } from '../layout/TitledSection';
import { ScrollArea } from '../lists/ScrollArea';
import { TagChip } from './TagChip';

type TagOption = { id: string; name: string };

type Props = {
  ref?: Ref<{ reset(): void }>;
  title?: string;
  items?: readonly TagOption[];
  /** This is the filter's type. The default allows a single selection, and every other type allows several. */
  type?: string;
  /** The selection is controlled: the parent holds the ids of the selected options. */
  selectedItems?: { has(id: string): boolean };
  onSelectItem?: (id: string) => void;
  onUnselectItem?: (id: string) => void;
  /** The section calls this to have the parent clear the selection. */
  resetItems?: () => void;
};

/** The options scroll in a single row, or wrap onto several rows when the section is expanded. */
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
        <ScrollArea
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.rowContent}
        >
          {chips}
        </ScrollArea>
      )}
    </TitledSection>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 24 },
  // A scroll view clips its content, so it is enlarged to include the chips' invisible touch targets.
  row: { flexGrow: 0, marginTop: 5, marginBottom: -5 },
  rowContent: { paddingHorizontal: 12, paddingVertical: 5 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12 },
  chip: { marginHorizontal: 1 },
  wrappedChip: { marginHorizontal: 1, marginTop: 10 },
});
