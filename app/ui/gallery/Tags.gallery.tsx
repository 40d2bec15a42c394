/*
 * Builds a gallery page for tag selection, in a single and a multiple mode, plus two separate
 * chips. The selection is an array of ids in local state, turned into a Set for the section during
 * rendering.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TagChip } from '../tags/TagChip';
import { TagSelectionSection } from '../tags/TagSelectionSection';
import type { GalleryPage } from './GalleryPage';

/**
 * The name doubles as the id, so the preselected “Grillades” must be spelled exactly as in this
 * list.
 */
const CUISINES = [
  'Lyonnaise',
  'Italienne',
  'Libanaise',
  'Grillades',
  'Poisson',
  'Végétarienne',
  'Brunch',
  'Pâtisserie',
  'À emporter',
].map((name) => ({ id: name, name }));

const Cuisines = ({ type }: { type: string }) => {
  // The updates start from the latest ids, so several calls in one batch add up. Selecting only
  // appends: in single mode, the old choice leaves when the section calls the unselect or reset
  // handler.
  const [selected, setSelected] = useState<readonly string[]>(['Grillades']);
  return (
    <TagSelectionSection
      title="cuisines"
      type={type}
      items={CUISINES}
      selectedItems={new Set(selected)}
      onSelectItem={(id) => setSelected((ids) => [...ids, id])}
      onUnselectItem={(id) => setSelected((ids) => ids.filter((other) => other !== id))}
      resetItems={() => setSelected([])}
    />
  );
};

export const gallery: GalleryPage = {
  title: 'Tags',
  states: [
    { name: 'One at a time', render: () => <Cuisines type="SINGLE_TAGS_SELECTION" /> },
    { name: 'Any number', render: () => <Cuisines type="MULTI_TAGS_SELECTION" /> },
    {
      name: 'Chips alone',
      // One chip is selected, the other shows the alternative unselected style with its own text
      // colour.
      render: () => (
        <View style={{ flexDirection: 'row' }}>
          <TagChip index={0} id={1} name="Terrasse" selected />
          <TagChip
            index={1}
            id={2}
            name="Parking"
            usesAlternativeStyleWhenNotSelected
            nonSelectedTextColor="primary"
          />
        </View>
      ),
    },
  ],
};
