/*
 * Draws a titled section with its attributes in display order, one AttributeRow for each. A
 * collapsable section shows the first attribute until its button is pressed, and the button then
 * switches between the two states.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Section } from '@/catalogue/sections/Section';
import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { useTranslation } from '@/localisation/useTranslation';
import { TitledSection } from '@/ui/layout/TitledSection';

import { type AttributeContext, AttributeRow } from './AttributeRow';
import { inDisplayOrder } from './inDisplayOrder';

type Props = AttributeContext & { section: Section };

/** Shows one section of an item's attributes. A long section starts collapsed. */
export const ItemSectionView = ({ section, ...context }: Props) => {
  const { t } = useTranslation();
  // The state lives in the mounted section, so each section folds on its own and starts folded
  // again after a remount.
  const [isExpanded, setIsExpanded] = useState(false);
  const attributes = inDisplayOrder(section.attributes);
  // A single attribute leaves nothing to hide, so such a section gets no button even when it is
  // marked collapsable.
  const isExpandable = section.displayCollapsable && attributes.length > 1;
  // Slicing after the sort matters: of attributes at positions 3, 1 and 2, the one at position 1
  // stays visible.
  const shown = isExpandable && !isExpanded ? attributes.slice(0, 1) : attributes;
  return (
    <TitledSection
      title={section.label ?? ''}
      hasRightButton={isExpandable}
      isExpanded={isExpanded}
      rightButtonText={t(isExpanded ? 'general_text_hide' : 'general_text_show_all')}
      onRightButtonPress={() => setIsExpanded(!isExpanded)}
    >
      <View style={styles.attributes}>
        {shown.map((attribute) => (
          <AttributeRow key={attribute.id} attribute={attribute} {...context} />
        ))}
      </View>
    </TitledSection>
  );
};

const styles = StyleSheet.create({
  attributes: { marginHorizontal: itemInformationHorizontalMargin },
});
