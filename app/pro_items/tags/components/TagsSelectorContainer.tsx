/*
 * Shows the tags that the selected categories offer, as one group of chips for each filter
 * section. The component holds no selection itself: a tap on a chip builds the next selection from
 * selectedTags and passes it to onChangeTags, and the chips change when the parent passes it back.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { Separator } from '@/ui/cells/Separator';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';
import { TagChip } from '@/ui/tags/TagChip';
import { Typography } from '@/ui/text/Typography';

import { stepPaddingHorizontal } from '../../forms/stepStyles';
import type { Selection } from '../../saving/ItemForm';
import { toggleSelected } from '../../saving/toggleSelected';
import { useTagSections } from '../useTagSections';

type Props = {
  selectedCategory: readonly number[];
  /**
   * Keyed by numeric tag id, so tag ids go through Number before a lookup. A tag without an entry
   * gives undefined and is shown as not selected.
   */
  selectedTags: Selection<number>;
  onChangeTags: (tags: Selection<number>) => void;
};

export const TagsSelectorContainer = ({ selectedCategory, selectedTags, onChangeTags }: Props) => {
  const { t } = useTranslation();
  const filterSections = useTagSections(selectedCategory);

  // Covers both no selected category and categories whose filters have no tags.
  if (filterSections.length === 0)
    return <EmptyMessage message={t('tags_empty_text')} style={styles.empty} />;
  // The separator stands between sections only, so the first has none above it. A section whose
  // title is null gets no aria-label.
  return filterSections.map(({ id, title, tags }, position) => (
    <Fragment key={id}>
      {position > 0 && <Separator height={8} />}
      <View role="group" aria-label={title ?? undefined} style={[stepPaddingHorizontal, styles.section]}>
        <Typography variant="headline">{title}</Typography>
        <View style={styles.chips}>
          {tags.map((tag, index) => (
            <TagChip
              key={tag.id}
              index={index}
              id={Number(tag.id)}
              name={tag.name ?? ''}
              selected={selectedTags.get(Number(tag.id))}
              onSelectItem={(tagID) => onChangeTags(toggleSelected(selectedTags, tagID))}
              usesAlternativeStyleWhenNotSelected
              nonSelectedTextColor="primary"
              selectedBorderRadius={4}
            />
          ))}
        </View>
      </View>
    </Fragment>
  ));
};

const styles = StyleSheet.create({
  empty: { flex: 1, paddingVertical: 48 },
  section: { gap: 12, paddingVertical: 20 },
  /** A chip has a margin of its own on each side. */
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, marginHorizontal: -4 },
});
