/*
 * Lists the user's chats with search and paging, and opens the conversation of a pressed row. The
 * rows and the page number come from the store, and each load goes through
 * `fetchChatListPaginated`: page 1 to start, refresh, search or catch up, and the following page
 * to load more. A submitted search changes `searchText`, which renews the callbacks and so starts
 * the load.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { PaginatedList } from '@/ui/lists/PaginatedList';
import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';
import { useSteadyRows } from '@/ui/lists/useSteadyRows';
import { FailureMessage, failureOfRequest } from '@/ui/loading/FailureMessage';

import { ListSearchBar } from '../../components/ListSearchBar';
import type { PairvoState } from '../../pairvoReducer';
import type { Chat } from '../Chat';
import { getChatList, getChatPaginationInfo } from '../chatSelectors';
import { ChatRow } from '../components/ChatRow';
import { useCatchUp, useIncomingMessages } from '../privateChannel';

/** This screen stays mounted below every conversation, and receives the messages for them too. */
export const MyChats = () => {
  const { t, navigation } = useBaseScreen<'myChats'>();
  const { fetchChatListPaginated } = useActionCreators();
  const currentUserID = useSelector(getCurrentUserID);
  const chats = useSelector(getChatList);
  // `listedSearch` is the text that the stored chats were fetched for. It differs from
  // `searchText` between submitting a search and getting its results.
  const { hasMore, currentPage, searchText: listedSearch } = useSelector(getChatPaginationInfo);
  const status = useSelector((state: PairvoState) => state.pairvo.fetchChatListPaginatedStatus);
  const [searchText, setSearchText] = useState('');
  const [isSearchFocused, setIsSearchFocused] = useState(false);
  // Until its results have come, a search shows nothing that could pass for them.
  const rows = useSteadyRows(listedSearch === searchText ? chats : undefined);

  // This is a new function on each render, so the callbacks below name what it reads as their
  // dependencies instead.
  const readAgain = () => fetchChatListPaginated(1, searchText);
  const [isRefreshing, refresh] = useLoadingCallback(readAgain, [fetchChatListPaginated, searchText]);
  // Does the same as `refresh` but has its own loading flag, so that catching up in the background
  // doesn't show as a refresh that the user asked for.
  const [isReloading, reload] = useLoadingCallback(readAgain, [fetchChatListPaginated, searchText]);
  const [isLoadingMore, loadMore] = useLoadingCallback(
    () => fetchChatListPaginated(currentPage + 1, searchText),
    [fetchChatListPaginated, currentPage, searchText],
  );

  // `refresh` depends on `searchText`, so this loads the list on mount and again for each new
  // search.
  useLayoutEffect(() => refresh(), [refresh]);
  // Setting the parameters renders the screen again. Without `useCallback`, each render would
  // bring a new effect that sets them once more, without end.
  useFocusEffect(useCallback(() => navigation.setParams({ wasSeen: true }), [navigation]));
  useIncomingMessages();
  useCatchUp(reload);
  useReconnect(refresh, !!status.error);

  const openChat = useCallback(
    (chat: Chat) => {
      // If the chat has no other user, the conversation opens as one with a deleted user, and
      // nothing can be written there.
      const other = chat.getOtherUser(currentUserID);
      navigation.navigate('chatConversation', {
        chatId: chat.id,
        userId: other?.id,
        fullName: other?.fullName,
        deletedUser: !other,
      });
    },
    [navigation, currentUserID],
  );

  const isSearching = isSearchFocused || searchText.trim() !== '';
  // A search that finds nothing empties the list, but the bar must stay, or the user couldn't
  // change or clear the text.
  const hasSearchBar = chats.length > 0 || isSearching;
  // The failure fills the screen only when there are no chats and no search. Otherwise the list
  // receives it as `loadError`, and the search bar stays usable.
  if (status.error && !hasSearchBar)
    return <FailureMessage failure={failureOfRequest(status.error)} onRetry={refresh} />;

  // `refreshing` is also true while a request runs and no rows are shown, so a new search whose
  // rows are still held back doesn't look like an empty result.
  return (
    <AboveKeyboard>
      {hasSearchBar && (
        <ListSearchBar
          isSearching={isSearching}
          onFocusChange={setIsSearchFocused}
          onSubmit={setSearchText}
        />
      )}
      <PaginatedList
        {...rows}
        renderItem={({ item }) => <ChatRow chat={item} currentUserID={currentUserID} onRowPress={openChat} />}
        emptyMessage={{ icon: 'comment', text: t('pairvo.chat.empty') }}
        loadError={status.error}
        expandEmpty
        refreshing={isRefreshing || (status.sending && rows.items.length === 0)}
        onRefresh={refresh}
        isReloading={isReloading}
        hasMoreItems={hasMore}
        isLoadingMore={isLoadingMore}
        onLoadMore={loadMore}
        keyboardShouldPersistTaps="handled"
      />
    </AboveKeyboard>
  );
};

MyChats.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('pairvo.chat.header_title'),
  headerLeft: () => <HeaderCloseButton />,
  headerRight: undefined,
}));
