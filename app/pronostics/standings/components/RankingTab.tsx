/*
 * Shows a tournament's ranking as a table that grows page by page. The rows come from the
 * tournament passed in, while useRankingPages gives the loading state and the function that asks
 * for more. That function is called when a scroll ends near the bottom, when the rows leave part
 * of the screen empty, when the tab is focused with no rows, and on a retry.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { useOpenProfile } from '@/screen/navigation/useOpenProfile';
import { isCloseToBottom } from '@/ui/lists/isCloseToBottom';
import { ListFailure } from '@/ui/lists/ListFailure';
import { PageFooter } from '@/ui/lists/PageFooter';
import { useTabFocusHandlers } from '@/ui/tabs/useTabFocusHandlers';

import { TournamentPage } from '../../tournaments/components/TournamentPage';
import type { Tournament } from '../../tournaments/Tournament';
import { useRankingPages } from '../useRankingPages';
import { RANKING_ROW_HEIGHT, RankingHeader, RankingRow } from './RankingRow';
import { UserPointsHeader } from './UserPointsHeader';

export const RankingTab = ({ venueTournament }: { venueTournament: Tournament }) => {
  const { venueID, id: tournamentID, ranking } = venueTournament;
  const { t } = useTranslation();
  const handlePlayerPress = useOpenProfile();
  // It is null for a guest, which matches no entry, so no row is highlighted.
  const currentUserID = useSelector(getCurrentUserID);

  const scrollView = useRef<ScrollView>(null);
  // The empty dependency list keeps the same function across renders, so the hook isn't handed a
  // new one each time. The ref is read at the call, and nothing happens if the page isn't mounted.
  const scrollToTop = useCallback(() => scrollView.current?.scrollTo({ y: 0, animated: false }), []);
  const { fetching, mayHaveMore, error, loadNextPage } = useRankingPages(
    { venueID, tournamentID },
    scrollToTop,
  );
  // An error replaces the table only while there are no rows. Once some are loaded, they stay on
  // screen when a further page fails.
  const isEmpty = ranking.length === 0;

  // Rows that don't fill a tall screen can't be scrolled, so no scroll would ever ask for the next page.
  const [height, setHeight] = useState(0);
  // On a page 700 high, 10 rows count as 400 and leave room, while 20 count as 800 and don't. The
  // height is 0 until the first layout, so nothing is requested from here before it.
  const hasRoomLeft = mayHaveMore && ranking.length * RANKING_ROW_HEIGHT < height;
  // The number of rows is a dependency because hasRoomLeft can stay true after a page arrives, and
  // its value alone would then not run the effect again.
  useEffect(() => {
    if (hasRoomLeft) loadNextPage();
  }, [hasRoomLeft, ranking.length, loadNextPage]);

  // An empty ranking can't be scrolled either, so a first page that failed would never be requested again.
  useTabFocusHandlers({ onTabFocus: isEmpty ? loadNextPage : undefined });

  // Both scroll events are needed: a slow drag ends without momentum, and a fling comes to rest
  // only after the finger is lifted.
  return (
    <TournamentPage
      ref={scrollView}
      venueTournament={venueTournament}
      stickyHeader={<UserPointsHeader venueTournament={venueTournament} showRankingPosition />}
      emptyMessage={isEmpty && !fetching && !error && t('pronostics_tournament_screen_no_ranking_message')}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onScrollEndDrag={({ nativeEvent }) => isCloseToBottom(nativeEvent) && loadNextPage()}
      onMomentumScrollEnd={({ nativeEvent }) => isCloseToBottom(nativeEvent) && loadNextPage()}
    >
      {isEmpty && error ? (
        <ListFailure error={error} onRetry={loadNextPage} />
      ) : (
        <View
          role="table"
          aria-label={t('pronostics_tournament_screen_ranking_tab_label')}
          style={styles.table}
        >
          <RankingHeader />
          {ranking.map((entry, index) => (
            <RankingRow
              key={index}
              position={index + 1}
              data={entry}
              highlighted={entry.user.id === currentUserID}
              onPlayerPress={handlePlayerPress}
            />
          ))}
        </View>
      )}
      <PageFooter isLoading={fetching} />
    </TournamentPage>
  );
};

const styles = StyleSheet.create({
  table: { paddingTop: 6 },
});
