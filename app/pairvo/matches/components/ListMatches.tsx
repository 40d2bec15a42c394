/*
 * Shows a paged list of match requests, either a section of the signed-in user or the public
 * matches of another one. Each load of a first page goes through `query`: a submitted search, a
 * refresh, a retry and a reconnection all set a new object, and the layout effect then resets the
 * stored list and fetches. Later pages come through `loadMore`, which takes its page number from
 * the paging information in the store.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useReconnect } from '@/core/react/useReconnect';
import { initialAsyncRequestState } from '@/core/store/requestState';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import type { IconName } from '@/ui/icons/icons';
import { PaginatedList } from '@/ui/lists/PaginatedList';
import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';
import { useSteadyRows } from '@/ui/lists/useSteadyRows';
import { FailureMessage, failureOfRequest } from '@/ui/loading/FailureMessage';
import { Typography } from '@/ui/text/Typography';

import { ListSearchBar } from '../../components/ListSearchBar';
import type { PairvoState } from '../../pairvoReducer';
import { type MatchSection, publicMatchesOf } from '../matchSections';
import { getMatchesList, getMatchesPaginationInfo } from '../matchSelectors';
import { MatchRow } from './MatchRow';

type Props = {
  sectionFor: MatchSection;
  emptyIcon: IconName;
  /** With this the list shows that user's public matches, without search and buttons. */
  userID?: string;
};

export const ListMatches = ({ sectionFor: section, emptyIcon, userID }: Props) => {
  const { t } = useTranslation();
  const { fetchMatchesListPage, resetFetchMatchesListPage } = useActionCreators();
  const currentUserID = useSelector(getCurrentUserID) ?? '';
  // Another user's matches have a key of their own, so they never mix with the signed-in user's
  // list of the same section.
  const listKey = userID ? publicMatchesOf(userID) : section;
  const matches = useSelector((state: PairvoState) => getMatchesList(state, { listKey }));
  const rows = useSteadyRows(matches);
  const pagination = useSelector((state: PairvoState) => getMatchesPaginationInfo(state, { listKey }));
  const { sending, error } = useSelector((state: PairvoState) =>
    state.pairvo.fetchMatchesListStatus.get(listKey, initialAsyncRequestState),
  );
  // Each new object loads the first page, also when the text is the same.
  const [query, setQuery] = useState({ searchText: '' });
  const [isSearchFocused, setIsSearchFocused] = useState(false);
  const { searchText } = query;

  // The stored list is dropped before the fetch, so the new first page doesn't meet the ids and
  // page numbers of the former query.
  useLayoutEffect(() => {
    resetFetchMatchesListPage(listKey);
    void fetchMatchesListPage({ type: section, userID, ...query });
  }, [section, listKey, userID, query, fetchMatchesListPage, resetFetchMatchesListPage]);

  // With nothing loaded this is page 1, and after page 2 it is page 3. The reducer lowers
  // `currentPage` when entries leave the list, and then the same page is requested again.
  const page = (pagination.currentPage ?? 0) + 1;
  const [isLoadingMore, loadMore] = useLoadingCallback(
    () => fetchMatchesListPage({ type: section, page, searchText, userID }),
    [fetchMatchesListPage, section, page, searchText, userID],
  );

  // A refresh also ends the search, whereas a reconnection repeats the current text.
  const refresh = () => setQuery({ searchText: '' });
  const isSearching = isSearchFocused || searchText.trim() !== '';
  // An error counts only while there is no list. If a later page fails, the rows that are loaded
  // stay.
  const hasFailed = !matches && !!error;
  useReconnect(() => setQuery({ searchText }), hasFailed);
  // During a search the failure appears as the list's empty message instead, because this return
  // would take the search bar off the screen.
  if (hasFailed && !isSearching)
    return <FailureMessage failure={failureOfRequest(error)} onRetry={refresh} />;

  // An empty list has nothing to search or count. During a search the header must stay even
  // without results, or the field would vanish under the user's hands.
  const hasHeader = !!matches?.length || isSearching;
  const header = (
    <>
      {!userID && (
        <ListSearchBar
          isSearching={isSearching}
          onFocusChange={setIsSearchFocused}
          onSubmit={(text) => text !== searchText && setQuery({ searchText: text })}
        />
      )}
      <View style={styles.total}>
        <Typography variant="subhead-bold">
          {matches && t(`pairvo.${section}.total`, { total: pagination.totalCount ?? 0 })}
        </Typography>
      </View>
    </>
  );

  // `refreshing` needs `matches` to be missing, so it stands for the first page only, and later
  // pages show `isLoadingMore`.
  return (
    <PaginatedList
      {...rows}
      renderItem={({ item }) => <MatchRow match={item} currentUserID={currentUserID} profileID={userID} />}
      ListHeaderComponent={hasHeader ? header : null}
      emptyMessage={{
        icon: emptyIcon,
        text: t(hasFailed ? 'pairvo.errors.generic' : `pairvo.${section}.empty`),
      }}
      expandEmpty
      refreshing={!matches && sending}
      onRefresh={refresh}
      hasMoreItems={pagination.hasMore}
      isLoadingMore={isLoadingMore}
      onLoadMore={loadMore}
      keyboardShouldPersistTaps="handled"
    />
  );
};

const styles = StyleSheet.create({
  total: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: nativeColor('grey-extra-light-buttons'),
  },
});
