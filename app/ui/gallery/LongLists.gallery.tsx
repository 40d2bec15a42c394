/*
 * Puts 2,000 rows on screen in two ways, so that the cost of the full cells can be compared with a
 * bare list. The rows are created once when the module loads and shared by both examples. The
 * first reveals them in growing slices, while the second hands the whole array to FlatList.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { Cell } from '../cells/Cell';
import { cellLayout } from '../cells/cellLayout';
import { PaginatedList } from '../lists/PaginatedList';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

const PAGE_SIZE = 100;
const frame = { height: 640 };

const rows = Array.from({ length: 2000 }, (_, index) => ({
  id: `${index}`,
  title: `Le Bouchon des Halles ${index + 1}`,
  description: '12 rue de la République, 69002 Lyon',
  meta: '1,2 km',
  image: 'heart',
  trailingIcon: 'arrow-right-simple',
  onPress: () => undefined,
}));

/**
 * The layout function and the rendered cells must name the same size, here “large”, or the
 * computed offsets would not match the rows.
 */
const Cells = () => {
  // Page 1 shows 100 rows. At page 20 the slice reaches 2,000, so hasMoreItems turns false.
  const [page, setPage] = useState(1);
  return (
    <View style={frame}>
      <PaginatedList
        items={rows.slice(0, page * PAGE_SIZE)}
        renderItem={({ item }) => <Cell data={item} size="large" />}
        getItemLayout={cellLayout('large')}
        hasMoreItems={page * PAGE_SIZE < rows.length}
        onLoadMore={() => setPage(page + 1)}
      />
    </View>
  );
};

/** React Native's bare list with minimal rows is the baseline for performance comparisons. */
const PlainTexts = () => (
  <View style={frame}>
    <FlatList
      tabIndex={0}
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Typography style={{ height: 85 }}>{item.title}</Typography>}
    />
  </View>
);

export const gallery: GalleryPage = {
  title: 'Long lists',
  states: [
    { name: '2,000 cells, page by page', render: Cells },
    { name: '2,000 plain texts', render: PlainTexts },
  ],
};
