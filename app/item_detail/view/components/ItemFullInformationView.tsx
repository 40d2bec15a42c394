import { type ComponentProps, useDeferredValue } from 'react';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { ItemTabKey } from '@/catalogue/routes';
import { containerStyles } from '@/core/edition/layoutConstants';
import { TabBarContainer } from '@/screen/network/TabBarContainer';
import { StickyTabsView } from '@/ui/tabs/StickyTabsView';

import { useItemTabs } from '../../tabs/useItemTabs';
import { ItemHeader } from './ItemHeader';
import { ItemSocialBar } from './ItemSocialBar';
import { ItemTopBar } from './ItemTopBar';

type Props = ComponentProps<typeof ItemHeader> & {
  initialActiveTab?: ItemTabKey;
  onRelatedItemPress: (item: ItemPropType) => void;
  onBackPress: () => void;
};

/** Lays out an item's header, social bar and tabs as one scrolling page. */
export const ItemFullInformationView = ({
  item,
  initialActiveTab,
  onGalleryTap,
  onRelatedItemPress,
  onBackPress,
}: Props) => {
  const pages = useItemTabs(item, onRelatedItemPress);
  // The hidden pages mount right after the first paint, so they delay neither the opening nor a tab press.
  const isFirstRender = useDeferredValue(false, true);
  return (
    <StickyTabsView
      pages={pages}
      initialActiveTab={initialActiveTab}
      enableHorizontalScroll={false}
      lazy={isFirstRender}
      topBarComponent={(offset) => <ItemTopBar item={item} scrollOffset={offset} onBackPress={onBackPress} />}
      headerComponent={() => <ItemHeader item={item} onGalleryTap={onGalleryTap} />}
      topStickyAdditionComponent={() => item.isPublished && <ItemSocialBar item={item} />}
      renderTabBar={(bar) => <TabBarContainer {...bar} spacing="packed" />}
      style={containerStyles}
    />
  );
};
