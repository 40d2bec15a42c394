/*
 * Turns the favourite items into the sections of a list, one for each group that
 * `getItemsGroupedByMainCategory` returns. The rows come from a cache, while the sections around
 * them are built anew on each call.
 */
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { getItemsGroupedByMainCategory } from '@/catalogue/lists/getItemsGroupedByMainCategory';
import { useCategoryColorForSectionsInFavoritesScreen } from '@/core/edition/appConfig';
import { modelCache } from '@/core/store/modelCache';
import { capitalize, capitalizeWords } from '@/core/texts/textHelpers';
import { getColorMixedInWhiteBackground } from '@/core/theme/colorUtils';
import type { CellDataPropType } from '@/ui/cells/CellDataPropType';
import type { CellSection } from '@/ui/cells/SwipeableSectionList';

type OnItemPress = (itemID: number) => void;

/** A row keeps its identity while its item does, so removing one favourite re-renders none of the others. */
const rowOf = modelCache((item: ItemPropType, onItemPress: OnItemPress): CellDataPropType => ({
  id: item.id,
  item,
  title: capitalize(item.name),
  description: item.category.map(({ name }) => capitalizeWords((name ?? '').toLowerCase())).join(' / '),
  image: item.coverImage,
  trailingIcon: 'arrow-right-simple',
  onPress: () => onItemPress(item.id),
}));

/**
 * A category without a name is titled "-". The background needs both the app's setting and a tint
 * colour; otherwise the spread value is falsy and adds no property. The press handler is passed
 * through to the rows, so this code knows nothing of navigation.
 */
export const getSectionedListFromItems = (
  { items }: { items: readonly ItemPropType[] },
  { onItemPress }: { onItemPress: OnItemPress },
): CellSection[] =>
  Object.values(getItemsGroupedByMainCategory({ items })).map(({ category, items: members }) => ({
    key: String(category.id),
    title: category.name || '-',
    ...(useCategoryColorForSectionsInFavoritesScreen &&
      category.tintColor && {
        backgroundColor: getColorMixedInWhiteBackground(category.tintColor),
      }),
    data: members.map((item) => rowOf(item, onItemPress)),
  }));
