/*
 * Builds a gallery page of tabbed pages, once in a plain swipeable form and once under a header
 * with a sticky bar. Both examples spread the same tabs object, so a change to its pages or tab
 * bar affects both. The wall tab holds a long list that grows in steps, which gives the sticky
 * example enough content to scroll.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Touchable } from '../buttons/Touchable';
import { PaginatedList } from '../lists/PaginatedList';
import { ScrollArea } from '../lists/ScrollArea';
import { StickyTabsView } from '../tabs/StickyTabsView';
import { TabBar } from '../tabs/TabBar';
import { TabPages, type TabPagesProps } from '../tabs/TabPages';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

/**
 * The list starts with 50 of 500 posts and grows by 50, so nine loads reach the end.
 */
const PAGE_SIZE = 50;
const posts = Array.from({ length: 500 }, (_, index) => ({ id: index + 1 }));

/**
 * The colours are looked up once, when the module loads, and not on later renders.
 */
const styles = StyleSheet.create({
  short: { height: 300 },
  tall: { height: 640 },
  block: { padding: 16 },
  header: {
    height: 240,
    padding: 16,
    justifyContent: 'flex-end',
    backgroundColor: nativeColor('grey-extra-light'),
  },
  topBar: { height: 44, backgroundColor: nativeColor('brand') },
});

/**
 * Shows a growing slice of the posts and counts refreshes. The length of a message depends on its
 * id, so row heights vary: id 3 repeats the sentence four times, id 4 once.
 */
const Wall = () => {
  const [count, setCount] = useState(PAGE_SIZE);
  // A refresh only raises this counter, which makes the gesture visible. The posts already
  // revealed stay.
  const [refreshes, setRefreshes] = useState(0);
  return (
    <>
      <PaginatedList
        items={posts.slice(0, count)}
        renderItem={({ item }) => (
          <Touchable style={styles.block} onPress={() => undefined}>
            <Typography variant="headline">{`Message ${item.id}`}</Typography>
            <Typography>{'Quelle ambiance ce soir ! '.repeat(1 + (item.id % 4))}</Typography>
          </Touchable>
        )}
        hasMoreItems={count < posts.length}
        onLoadMore={() => setCount(count + PAGE_SIZE)}
        onRefresh={() => setRefreshes(refreshes + 1)}
      />
      <Typography align="center">{`Actualisations : ${refreshes}`}</Typography>
    </>
  );
};

const tabs: TabPagesProps = {
  pages: [
    {
      key: 'about',
      label: 'À propos',
      content: (
        <ScrollArea contentContainerStyle={styles.block}>
          <Typography>{'Un bouchon lyonnais au pied de la Croix-Rousse. '.repeat(30)}</Typography>
        </ScrollArea>
      ),
    },
    { key: 'wall', label: 'Mur', content: <Wall /> },
    { key: 'reviews', label: 'Avis', content: <Typography style={styles.block}>Aucun avis</Typography> },
  ],
  // The action is returned unchanged, so the tab bar gets it back without a connection check. The
  // callback must return a function and not call it.
  renderTabBar: (bar) => <TabBar {...bar} callActionCheckingInternet={(action) => action} />,
};

/**
 * The fixed height bounds the pages, and lazy is the one prop added to the shared tabs.
 */
const Swipeable = () => (
  <View style={styles.short}>
    <TabPages {...tabs} lazy />
  </View>
);

/**
 * The initial tab must be a key from the shared pages, here “wall”. The top bar fades in with the
 * scroll offset: 0 gives opacity 0, 75 gives 0.5 and 150 gives 1. Clamping holds the value at the
 * ends, as an offset of 300 would otherwise give 2.
 */
const Sticky = () => (
  <View style={styles.tall}>
    <StickyTabsView
      {...tabs}
      initialActiveTab="wall"
      enableHorizontalScroll={false}
      headerComponent={() => (
        <View style={styles.header}>
          <Typography variant="title-2">Le Bouchon des Halles</Typography>
        </View>
      )}
      topBarComponent={(offset) => (
        <Animated.View
          style={[
            styles.topBar,
            {
              opacity: offset.interpolate({
                inputRange: [0, 150],
                outputRange: [0, 1],
                extrapolate: 'clamp',
              }),
            },
          ]}
        />
      )}
      topStickyAdditionComponent={() => <Typography style={styles.block}>128 abonnés</Typography>}
    />
  </View>
);

export const gallery: GalleryPage = {
  title: 'Tab pages',
  states: [
    { name: 'Under a header, with 500 posts', render: Sticky },
    { name: 'Swipeable and lazy', render: Swipeable },
  ],
};
