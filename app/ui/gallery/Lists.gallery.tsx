/*
 * Builds a gallery page of list components fed with generated data. A shared hook imitates paging
 * by waiting and then changing a page number, from which the items are computed again, so no list
 * of loaded items is stored. The people and swipe examples add their own state for what was ticked
 * or removed, keyed by item id. The lists sit in a frame of fixed height, which gives them a
 * viewport to scroll in.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { waitDelay } from '@/core/time/waitDelay';
import { useTranslation } from '@/localisation/useTranslation';

import { PaginatedByDateSectionedList } from '../cells/ByDateSectionedList';
import { Cell } from '../cells/Cell';
import type { DatedCellData } from '../cells/createSections';
import { SwipeableSectionList } from '../cells/SwipeableSectionList';
import { UsersList } from '../cells/UsersList';
import { Card } from '../lists/Card';
import { PaginatedList } from '../lists/PaginatedList';
import { useLoadingCallback } from '../lists/useLoadingCallback';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';
import { sampleImage } from './sampleImage';

const SERVER_DELAY = 700;
const frame = { height: 420, borderWidth: 1, borderColor: '#eaeaea' };

const NAMES = [
  'Alice Moreau',
  'Baptiste Roux',
  'Chloé Garnier',
  'Désiré d’Amico',
  'Émilie Martin-Duval',
  'Farid Benali',
];

/**
 * Names repeat after six people while ids stay unique. Index 7, for example, gives 7 % 6 = 1,
 * “Baptiste Roux”, with the id “7” and the number 8 in the description.
 */
const person = (index: number) => ({
  id: `${index}`,
  title: NAMES[index % NAMES.length],
  description: `visiteur.${index + 1}@example.com`,
  image: sampleImage(index),
});

/** This hook simulates a screen's paging state with a slow server. */
const usePages = (pageSize: number, pageCount: number) => {
  // Pages count from 1, and the items follow from this number alone. With a page size of 12, page
  // 2 yields 24 items with the ids “0” to “23”.
  const [page, setPage] = useState(1);
  // The page changes only after the delay, so the old items stay visible while a load runs.
  const load = (next: number) => waitDelay(SERVER_DELAY).then(() => setPage(next));
  // Refreshing goes back to page 1, which also drops the later pages. The empty dependency list is
  // enough, because load uses only a constant and a state setter.
  const [refreshing, onRefresh] = useLoadingCallback(() => load(1), []);
  // The callback reads page, so page must be a dependency. A callback kept from the first render
  // would ask for page 2 again and again.
  const [isLoadingMore, onLoadMore] = useLoadingCallback(() => load(page + 1), [page]);
  const items = Array.from({ length: page * pageSize }, (_, index) => person(index));
  return { items, refreshing, onRefresh, isLoadingMore, onLoadMore, hasMoreItems: page < pageCount };
};

/**
 * The keys returned by usePages are spread as props, so renaming one of them there also changes
 * what the list receives.
 */
const Pages = ({ pageSize }: { pageSize: number }) => (
  <View style={frame}>
    <PaginatedList {...usePages(pageSize, 6)} renderItem={({ item }) => <Cell data={item} size="medium" />} />
  </View>
);

const Empty = ({ refreshing = false }) => {
  const { t } = useTranslation();
  return (
    <View style={frame}>
      <PaginatedList
        items={[]}
        renderItem={() => null}
        onRefresh={() => undefined}
        refreshing={refreshing}
        emptyMessage={{ icon: 'lens', text: t('search_items_empty') }}
        emptyStyle={{ flexGrow: 1 }}
        expandEmpty
      />
    </View>
  );
};

const Receivers = () => {
  // Ticks are kept by user id, apart from the items, so they survive a refresh that shortens the
  // list. The key 1 becomes the string “1”, which matches the second person.
  const [chosen, setChosen] = useState<Record<string, boolean>>({ 1: true });
  const { items, refreshing, onRefresh, isLoadingMore, onLoadMore, hasMoreItems } = usePages(12, 3);
  return (
    <View style={frame}>
      <UsersList
        usersData={items.map((user) => ({
          ...user,
          checkBoxValue: chosen[user.id],
          // A user who was never touched has no entry, and negating undefined gives true, so the
          // first press ticks the box.
          onPress: () => setChosen({ ...chosen, [user.id]: !chosen[user.id] }),
        }))}
        fetchUsers={onRefresh}
        fetchingUsers={refreshing}
        fetchMoreUsers={onLoadMore}
        fetchingMoreUsers={isLoadingMore}
        hasMoreUsers={hasMoreItems}
        renderCheckBox
      />
    </View>
  );
};

const Favourites = () => {
  const [removed, setRemoved] = useState<unknown[]>([]);
  // Ids start at the given offset, 0 to 2 for the first section and 3 to 5 for the second, so one
  // list of removed ids serves both. Filtering comes after numbering: removing 1 leaves 0 and 2,
  // and the remaining ids do not shift.
  const places = (from: number) =>
    ['Le Bouchon des Halles', 'Guinguette du Rhône', 'Café des Terreaux']
      .map((title, index) => ({
        id: from + index,
        title,
        description: '12 rue de la République',
        meta: '1,2 km',
        image: sampleImage(from + index),
        onPress: () => undefined,
      }))
      .filter(({ id }) => !removed.includes(id));
  return (
    <View style={frame}>
      <SwipeableSectionList
        sections={[
          { title: 'Restaurants', data: places(0) },
          { title: 'Bars', data: places(3) },
        ]}
        swipeActions={[
          {
            icon: 'trash',
            accessibilityLabel: 'Supprimer',
            handler: (id) => setRemoved([...removed, id]),
          },
        ]}
      />
    </View>
  );
};

/**
 * One day in milliseconds, 86,400,000, the unit of Date.now.
 */
const DAY = 24 * 60 * 60 * 1000;

const Notifications = () => {
  const { locale } = useTranslation();
  // Date.now is passed uncalled, as a lazy initialiser, so the time is read once and the dates do
  // not move on later renders.
  const [now] = useState(Date.now);
  // The day offset is also the row's id, so offsets must not repeat. The last row is dated 400
  // days back and takes name 400 % 6 = 4, “Émilie Martin-Duval”.
  const rows = [0, 1, 2, 9, 16, 90, 400].map((days): DatedCellData => ({
    id: days,
    title: NAMES[days % NAMES.length],
    description: 'A aimé votre photo du marché',
    image: 'heart',
    date: now - days * DAY,
  }));
  return (
    <View style={frame}>
      <PaginatedByDateSectionedList data={rows} currentLocale={locale} cellSize="medium" />
    </View>
  );
};

export const gallery: GalleryPage = {
  title: 'Lists',
  states: [
    { name: 'Page by page', render: () => <Pages pageSize={20} /> },
    { name: 'Pages too short to scroll', render: () => <Pages pageSize={2} /> },
    { name: 'Empty', render: () => <Empty /> },
    { name: 'Empty, loading', render: () => <Empty refreshing /> },
    { name: 'People to choose from', render: Receivers },
    { name: 'In sections, with swipe buttons', render: Favourites },
    { name: 'By date', render: Notifications },
    {
      name: 'Card',
      render: () => (
        <Card onPress={() => undefined} containerStyle={{ padding: 16 }}>
          <Typography>Une carte que l’on peut toucher.</Typography>
        </Card>
      ),
    },
  ],
};
