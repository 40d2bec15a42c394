import { memo, type ReactNode, type Ref } from 'react';
import {
  Animated,
  type FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import type { IconProps } from '../icons/Icon';
import { useBottomInset } from '../layout/useBottomInset';
import { Card } from './Card';
import { EmptyMessage } from './EmptyMessage';
import { ListFailure } from './ListFailure';
import { listSettings } from './listSettings';
import type { PagedListProps } from './usePaging';

export type ListItem = { id: number | string };

type ForwardedProps =
  | 'ListHeaderComponent'
  | 'ItemSeparatorComponent'
  | 'keyExtractor'
  | 'getItemLayout'
  | 'onRefresh'
  | 'onScroll'
  | 'scrollEventThrottle'
  | 'nestedScrollEnabled'
  | 'onTouchStart'
  | 'onTouchEnd'
  | 'keyboardShouldPersistTaps'
  | 'inverted'
  | 'windowSize'
  | 'style';

export type BaseListProps<Item extends ListItem> = Pick<FlatListProps<Item>, ForwardedProps> &
  PagedListProps & {
    forwardedRef?: Ref<FlatList<Item>>;
    items?: readonly Item[];
    renderItem: ListRenderItem<Item>;
    /** The message is shown when there are no rows, except during a refresh. */
    emptyMessage?: { icon: IconProps['icon']; text: string };
    emptyStyle?: StyleProp<ViewStyle>;
    /** The empty message fills the list's height. */
    expandEmpty?: boolean;
    refreshing?: boolean;
    /** While it has no rows or isn't loaded, the list shows this error of its first page and offers a retry. */
    loadError?: unknown;
    /** Without its first page, a list may still have rows that the person has just added. */
    isLoaded?: boolean;
    /** This style applies to the scroll view's content container. */
    containerStyle?: StyleProp<ViewStyle>;
    /** What stands below the list then keeps clear of the system's bar itself. */
    isAboveFooter?: boolean;
  };

type RowProps<Item> = ListRenderItemInfo<Item> & { renderItem: ListRenderItem<Item> };

const renderRow = <Item,>({ renderItem, ...info }: RowProps<Item>) => renderItem(info);

/** FlatList re-renders every row when any of its props changes. With `memo`, only the changed rows render. */
const Row = memo(renderRow) as <Item>(props: RowProps<Item>) => ReactNode;

/** React Native types every prop of an animated list as animatable, even the data, which loses the item type. */
const AnimatedFlatList = Animated.FlatList as unknown as typeof FlatList;

/** This virtualised list only renders the rows near the viewport. */
export const BaseList = <Item extends ListItem>({
  forwardedRef,
  items = [],
  renderItem,
  emptyMessage,
  emptyStyle = styles.empty,
  expandEmpty = false,
  refreshing = false,
  loadError,
  isLoaded = true,
  scrollEventThrottle = 400,
  containerStyle,
  isAboveFooter = false,
  ...props
}: BaseListProps<Item>) => {
  const bottomInset = useBottomInset();
  const failure = !!loadError && !refreshing && props.onRefresh && (
    <ListFailure error={loadError} onRetry={props.onRefresh} />
  );
  const renderEmpty = () => {
    if (refreshing) return null;
    if (failure) return failure;
    return (
      emptyMessage && (
        <Card inverted={props.inverted === true} expand={expandEmpty} marginBottom={0}>
          <EmptyMessage
            icon={emptyMessage.icon}
            message={emptyMessage.text}
            iconSize={46}
            style={emptyStyle}
          />
        </Card>
      )
    );
  };
  const empty = renderEmpty();

  return (
    <AnimatedFlatList
      {...listSettings}
      keyExtractor={({ id }) => String(id)}
      {...props}
      ref={forwardedRef}
      data={items}
      renderItem={(info) => <Row {...info} renderItem={renderItem} />}
      ListEmptyComponent={empty}
      ListFooterComponent={(items.length > 0 && !isLoaded && failure) || props.ListFooterComponent}
      refreshing={refreshing}
      // Virtualisation needs frequent scroll events, so they are only throttled for a caller's own listener.
      scrollEventThrottle={props.onScroll ? scrollEventThrottle : undefined}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[
        { paddingBottom: isAboveFooter ? 0 : bottomInset },
        containerStyle,
        !!empty && items.length === 0 && styles.stretched,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  empty: { height: 476, paddingVertical: 64, paddingHorizontal: 24 },
  stretched: { flexGrow: 1 },
});
