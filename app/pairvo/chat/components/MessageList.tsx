import { useEffect, useEffectEvent, useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';

import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { getCurrentUserAccessToken, getCurrentUserProfile } from '@/core/user/currentUserSelectors';
import type { UserProfile } from '@/core/user/UserProfile';
import { useTranslation } from '@/localisation/useTranslation';
import { createThumbnailSourceCreatorFromAccessToken } from '@/ui/images/thumbnailSource';
import { PaginatedList } from '@/ui/lists/PaginatedList';
import type { PagingProps } from '@/ui/lists/usePaging';

import { isPending, type MessageRecord } from '../chatRecords';
import { PrivateMessage } from '../PrivateMessage';
import { ChatMessage } from './ChatMessage';
import { UserTyping } from './UserTyping';

type Props = {
  paging: PagingProps;
  /** The newest message comes first. */
  messages: readonly MessageRecord[];
  onIsAtNewestChange: (isAtNewest: boolean) => void;
  otherUser: UserProfile | null;
  isOtherUserTyping: boolean;
  highlightedId?: number;
  onMorePress: (message: PrivateMessage) => void;
};

/** Within this distance from its end, the list shows the newest message. */
const NEAR_NEWEST = 40;

/** It stays the same when the server has given a sent message its id. */
const keyOf = ({ id, localKey }: MessageRecord) => localKey ?? String(id);

/** The list is inverted, so it opens on the newest message and older pages don't move what is on screen. */
export const MessageList = ({
  messages,
  onIsAtNewestChange,
  otherUser,
  isOtherUserTyping,
  highlightedId,
  onMorePress,
  paging,
}: Props) => {
  const { t } = useTranslation();
  const list = useRef<FlatList<MessageRecord>>(null);
  const me = useSelector(getCurrentUserProfile);
  const createThumbnailSource = createThumbnailSourceCreatorFromAccessToken(
    useSelector(getCurrentUserAccessToken) ?? undefined,
  );

  const newest = messages[0];
  const offset = useRef(0);
  const followNewest = useEffectEvent(() => {
    // A browser keeps the rows in place unless the list is exactly at its end, which would leave the new one unseen.
    const isBesideNewest = offset.current > 0 && offset.current < NEAR_NEWEST;
    if (isBesideNewest || (newest && isPending(newest)))
      list.current?.scrollToOffset({ offset: 0, animated: false });
  });
  const newestKey = newest && keyOf(newest);
  useEffect(() => followNewest(), [newestKey]);

  const renderMessage = ({ item, index }: { item: MessageRecord; index: number }) => {
    const previous = messages[index + 1];
    return (
      <ChatMessage
        message={PrivateMessage.fromJSON(item)}
        previous={previous && PrivateMessage.fromJSON(previous)}
        sender={item.sender_user_id === me?.id ? me : otherUser}
        loggedUserId={me?.id ?? null}
        isHighlighted={item.id === highlightedId}
        createMessageImagesThumbnailSource={createThumbnailSource}
        onMorePress={onMorePress}
      />
    );
  };

  return (
    <View role="log" style={styles.list}>
      <PaginatedList
        {...paging}
        ref={list}
        inverted
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          onIsAtNewestChange(offset.current < NEAR_NEWEST);
        }}
        scrollEventThrottle={16}
        isAboveFooter
        // A new message shifts every row's index, so each mounted cell renders again.
        windowSize={5}
        items={messages}
        keyExtractor={keyOf}
        renderItem={renderMessage}
        containerStyle={messages.length > 0 && styles.messages}
        emptyMessage={{ icon: 'comment', text: t('pairvo.chat.empty_conversation') }}
        emptyStyle={styles.empty}
        expandEmpty
        keyboardShouldPersistTaps="handled"
      />
      {/* Inside the list, each typing signal would render all its cells again. */}
      {isOtherUserTyping && <UserTyping name={otherUser?.firstName ?? ''} avatarURL={otherUser?.avatar} />}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: nativeColor('grey-extra-light') },
  /** The list is inverted, so this is the space below the newest message. */
  messages: { paddingTop: 10 },
  empty: { flexGrow: 1, paddingVertical: 64 },
});
