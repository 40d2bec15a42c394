/*
 * Lets the user pick several options of an attribute as tags. The value is one string of option
 * ids with commas between them: it is split for display and joined again after each change.
 */
import { StyleSheet, View } from 'react-native';

import { FILTER_TYPE_MULTI_TAGS_SELECTION } from '@/catalogue/filters/filterTypes';
import { getLocalizedProperty } from '@/localisation/localizedProperties';
import { useTranslation } from '@/localisation/useTranslation';
import { TagSelectionSection } from '@/ui/tags/TagSelectionSection';

import type { AttributeEditorProps } from './AttributeEditorProps';

export const SelectAttribute = ({
  attribute,
  attributeValue,
  onChangeAttributeValue,
}: AttributeEditorProps) => {
  const { locale } = useTranslation();
  // Splitting an empty string gives one empty entry, which the filter removes, so no value means
  // no selection. The value '3,7' gives the ids '3' and '7'.
  const selection = new Set(String(attributeValue).split(',').filter(Boolean));
  // The ids become strings to match those in the selection. An option without a translation for
  // the locale shows its own content.
  const options = attribute.items?.map(({ id, translations, content }) => ({
    id: String(id),
    name: getLocalizedProperty(translations, 'content', locale) ?? content,
  }));
  // With '3,7' selected, adding 9 reports '3,7,9'. Removing the last id reports an empty string,
  // the same as having no value.
  const report = (ids: string[]) => onChangeAttributeValue({ [attribute.id]: { value: ids.join(',') } });

  return (
    <View style={styles.block}>
      <TagSelectionSection
        title={attribute.label}
        type={FILTER_TYPE_MULTI_TAGS_SELECTION}
        items={options}
        selectedItems={selection}
        onSelectItem={(id) => report([...selection, id])}
        onUnselectItem={(id) => report([...selection].filter((other) => other !== id))}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingBottom: 20 },
});
