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
import { Card } from './Card';
import { EmptyMessage } from './EmptyMessage';
import { listSettings } from './listSettings';
import type { PagedListProps } from './usePaging';

export type ListItem = { id: number | string };

type ForwardedProps =
  | 'ListHeaderComponent'
  | 'ItemSeparatorComponent'
  | 'getItemLayout'
  | 'onRefresh'
  | 'onScroll'
  | 'scrollEventThrottle'
  | 'nestedScrollEnabled'
  | 'onTouchStart'
  | 'onTouchEnd'
  | 'keyboardShouldPersistTaps'
  | 'inverted'
  | 'style';

export type BaseListProps<Item extends ListItem> = Pick<FlatListProps<Item>, ForwardedProps> &
  PagedListProps & {
    forwardedRef?: Ref<FlatList<Item>>;
    items?: readonly Item[];
    renderItem: ListRenderItem<Item>;
    /** Shown when there are no rows. */
    emptyMessage?: { icon: IconProps['icon']; text: string };
    emptyStyle?: StyleProp<ViewStyle>;
    /** The empty message fills the list. */
    expandEmpty?: boolean;
    refreshing?: boolean;
    /** Of the content that scrolls. */
    containerStyle?: StyleProp<ViewStyle>;
  };

type RowProps<Item> = ListRenderItemInfo<Item> & { renderItem: ListRenderItem<Item> };

const renderRow = <Item,>({ renderItem, ...info }: RowProps<Item>) => renderItem(info);

/** The toolkit's list draws all its rows again when anything about it changes; this one only those that did. */
const Row = memo(renderRow) as <Item>(props: RowProps<Item>) => ReactNode;

/** In the toolkit's types every prop of this one may be animated, the rows included. */
const AnimatedFlatList = Animated.FlatList as unknown as typeof FlatList;

/** Records in a column, of which only those near the screen are drawn. */
export const BaseList = <Item extends ListItem>({
  forwardedRef,
  items = [],
  renderItem,
  emptyMessage,
  emptyStyle = styles.empty,
  expandEmpty = false,
  refreshing = false,
  scrollEventThrottle = 400,
  containerStyle,
  ...props
}: BaseListProps<Item>) => {
  const message = refreshing ? undefined : emptyMessage;
  return (
    <AnimatedFlatList
      {...listSettings}
      {...props}
      ref={forwardedRef}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={(info) => <Row {...info} renderItem={renderItem} />}
      ListEmptyComponent={
        message && (
          <Card inverted={props.inverted === true} expand={expandEmpty} marginBottom={0}>
            <EmptyMessage icon={message.icon} message={message.text} iconSize={46} style={emptyStyle} />
          </Card>
        )
      }
      refreshing={refreshing}
      // Without a listener the list itself needs to know how far it was scrolled, and sooner than that.
      scrollEventThrottle={props.onScroll ? scrollEventThrottle : undefined}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[containerStyle, message && items.length === 0 && styles.stretched]}
    />
  );
};

const styles = StyleSheet.create({
  empty: { height: 476, paddingVertical: 64, paddingHorizontal: 24 },
  stretched: { flexGrow: 1 },
});
