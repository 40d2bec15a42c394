/*
 * Shows the stored items that match a search text, in sections with sticky titles below a header
 * that the caller renders. A selector computes the sections from the store, the text and the
 * optional category, and the list itself requests nothing. A press on a row passes its item to the
 * caller.
 */
import type { ReactElement } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Category } from '@/catalogue/categories/Category';
import type { TagsState } from '@/catalogue/filters/tagsSelectors';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { type CatalogueState, getItems } from '@/catalogue/itemsStore/itemsSelectors';
import { getSearchSectioned } from '@/catalogue/lists/itemsSearchSelectors';
import type { ReferencePointState } from '@/catalogue/referencePoint/referencePointReducer';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { listSettings } from '@/ui/lists/listSettings';
import { Typography } from '@/ui/text/Typography';

import { SearchResultRow } from './SearchResultRow';

type Props = {
  searchText: string;
  category: Category | undefined;
  /** The header scrolls away with the results, which leaves them room on a small screen. */
  renderHeader: (hasResults: boolean) => ReactElement | null;
  onItemPress: (item: ItemPropType) => void;
};

export const SearchResultList = ({ searchText, category, renderHeader, onItemPress }: Props) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // The argument object is new on each run, so caching in getSearchSectioned can't rely on its
  // identity, only on the values in it.
  const sections = useSelector((state: CatalogueState & TagsState & ReferencePointState) =>
    getSearchSectioned(state, { items: getItems(state), searchText, category }),
  );
  // A section can be there without items, so the header is told whether any section has data: two
  // empty sections give false. Such a section keeps its title and gets a note as its footer. With
  // 'handled', a tap on a row works at once while the keyboard is open, instead of only closing
  // it.
  return (
    <SectionList
      {...listSettings}
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={renderHeader(sections.some(({ data }) => data.length > 0))}
      renderItem={({ item }) => <SearchResultRow item={item} searchTerm={searchText} onPress={onItemPress} />}
      renderSectionHeader={({ section }) => (
        <Typography role="heading" variant="title-2" style={styles.title}>
          {t(section.title)}
        </Typography>
      )}
      renderSectionFooter={({ section }) =>
        section.data.length > 0 ? null : (
          <Typography variant="footnote" color="grey-extra-dark" align="center" style={styles.empty}>
            {t('search_items_empty')}
          </Typography>
        )
      }
      stickySectionHeadersEnabled
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom: bottom + 12 }}
    />
  );
};

/**
 * The title needs a background because rows scroll beneath it while it sticks to the top.
 */
const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 10,
    backgroundColor: nativeColor('surface'),
  },
  empty: { marginHorizontal: 34, marginVertical: 12 },
});
