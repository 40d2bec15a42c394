/*
 * Shows one chat: a header with a menu, the messages, and either an input bar or a read-only
 * notice. `useConversation` supplies the messages and the sending, while `useLiveChat` supplies
 * the typing signals and is told whether the list stands at its newest message. The destructive
 * menu entries don't act at once: they store a confirmation, and the dialog rendered from it runs
 * the action.
 */
import { useCallback, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { isMenuDrawerOpen } from '@/screen/drawer/menuDrawerReducer';
import { HeaderBackButton } from '@/screen/headers/HeaderBackButton';
import { HeaderIconButton } from '@/screen/headers/HeaderIconButton';
import { useScreenBack } from '@/screen/leaving/useScreenBack';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { FailureMessage, failureOfRequest } from '@/ui/loading/FailureMessage';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

import { ConfirmAction, type Confirmation } from '../../components/ConfirmAction';
import { currentMatchRequestFor } from '../../matches/matchSelectors';
import type { StoredMessage } from '../chatRecords';
import { type ChatState, getChatDraft } from '../chatSelectors';
import { ChatInputBar } from '../components/ChatInputBar';
import { ConversationTitle } from '../components/ConversationTitle';
import { MessageList } from '../components/MessageList';
import type { PrivateMessage } from '../PrivateMessage';
import { useConversation } from '../useConversation';
import { useIsAboveUnseenList } from '../useIsAboveUnseenList';
import { useLiveChat } from '../useLiveChat';

export const ChatConversation = () => {
  const { t, navigation, navigationParams: params } = useBaseScreen<'chatConversation'>();
  const {
    chat,
    chatId,
    otherUser,
    otherUserId,
    messages,
    status,
    error,
    isCreatingChat,
    paging,
    reload,
    send,
  } = useConversation(params);
  // The list reports its position only once it is rendered, so until then the conversation counts
  // as being at its newest message.
  const [isAtNewest, setIsAtNewest] = useState(true);
  const { isOtherUserTyping, sendTyping, retrySubscription } = useLiveChat(chatId, isAtNewest);
  // The draft is kept by the other user's id and not by the chat's, so there can be one before the
  // chat exists.
  const draft = useSelector((state: ChatState) => getChatDraft(state, { userId: otherUserId ?? '' }));
  const { bottom } = useSafeAreaInsets();
  const [confirmation, setConfirmation] = useState<Confirmation>();
  const [selectedId, setSelectedId] = useState<number>();
  const currentUserID = useSelector(getCurrentUserID);
  const isDrawerOpen = useSelector(isMenuDrawerOpen);
  const actions = useActionCreators();

  // Somebody can be blocked before there is a chat to say so.
  const match = useSelector((state: ChatState) => currentMatchRequestFor(state, { userID: otherUserId }));
  // Once there is a chat, only its own field counts, even if that is empty. The match request is a
  // substitute for the time before. The result is the id that unblocking needs, or a falsy value.
  const blockingRequestId = chat ? chat.blockingRequestId : match?.status === 'blocked' && match.id;
  // One failed condition is enough to replace the input bar with the notice and to hide the other
  // user's typing.
  const canWrite = !!otherUserId && !params.deletedUser && !chat?.isReadOnly && !blockingRequestId;
  // Without a loaded user, a chat that says the user was deleted gets the translated name.
  // Otherwise the name that came with the navigation fills in, so the header needn't wait for the
  // request.
  const fullName =
    otherUser?.fullName ?? (chat?.isUserDeleted ? t('pairvo.deleted_user_name') : (params.fullName ?? ''));
  const avatar = (otherUser ?? match?.getOtherUser(currentUserID ?? ''))?.avatar;
  // The hook stands first because a false `fromProfile` in front of it would skip the call, and
  // hooks must be called in the same order on each render.
  const skipsChatList = useIsAboveUnseenList() && params.fromProfile === true;

  // Goes back in the parent navigator instead of this one. The header's back button makes the same
  // choice, so both ways of leaving end at the same place.
  useScreenBack(skipsChatList, () => navigation.getParent()?.goBack());

  // The header's functions close over the chat, the name and the block, so the options are set
  // again when one of these changes. Otherwise the menu could offer to block somebody who is
  // already blocked.
  useLayoutEffect(() => {
    // Makes the handler of a menu entry, which only stores the question and the action to run on
    // consent. For example, 'block_request' gives the text key
    // 'pairvo.popup_messages.block_request'.
    const asking =
      (
        subject: 'clear_chat_history' | 'block_request' | 'unblock_request',
        onOkPress: Confirmation['onOkPress'],
      ) =>
      () =>
        setConfirmation({ textKey: `pairvo.popup_messages.${subject}`, onOkPress });

    const openMenu = () => {
      // The drawer also serves the menu of a message, so an id left from there would highlight
      // that bubble again while this menu is open.
      setSelectedId(undefined);
      // An entry without a handler is passed as undefined: there is nothing to clear before a chat
      // exists, and `blockingRequestId` lets through either blocking or unblocking, not both.
      actions.openDrawerForMoreBtnConversation(
        chatId ? asking('clear_chat_history', () => actions.clearChat(chatId)) : undefined,
        otherUserId && !blockingRequestId
          ? asking('block_request', () => actions.blockPairvoUser(otherUserId, fullName, chatId))
          : undefined,
        otherUserId && blockingRequestId
          ? asking('unblock_request', () =>
              actions.unblockPairvoUser(blockingRequestId, otherUserId, fullName, chatId),
            )
          : undefined,
      );
    };

    navigation.setOptions({
      title: fullName,
      headerTitle: () => <ConversationTitle fullName={fullName} avatar={avatar} userId={otherUserId} />,
      headerLeft: () => (
        <HeaderBackButton onPress={() => (skipsChatList ? navigation.getParent() : navigation)?.goBack()} />
      ),
      headerRight: () => (
        <HeaderIconButton icon="more" accessibilityLabel={t('pairvo.chat.more')} onPress={openMenu} />
      ),
    });
  }, [navigation, actions, t, chatId, otherUserId, blockingRequestId, fullName, avatar, skipsChatList]);

  // Every bubble gets this as a prop, so it must not change with the conversation.
  const openMessageMenu = useCallback(
    (message: PrivateMessage) => {
      // The id isn't reset when the menu closes, since the highlight depends on the drawer or the
      // confirmation being open as well.
      setSelectedId(message.id);
      // A message that is still being sent has no menu.
      const stored = message.toJSON() as StoredMessage;
      actions.openDrawerForMessage(() =>
        setConfirmation({
          textKey: 'pairvo.popup_messages.delete_message',
          okText: 'pairvo.popup_buttons.delete_for_me',
          // The second argument tells deleting for everyone from deleting for this user alone. The
          // button text for the former is given only for the user's own messages.
          onOkPress: () => actions.deleteMessage(stored, false),
          altOkText: message.isMyMessage(currentUserID)
            ? 'pairvo.popup_buttons.delete_for_everyone'
            : undefined,
          onAltOkPress: () => actions.deleteMessage(stored, true),
        }),
      );
    },
    [actions, currentUserID],
  );

  // The input bar doesn't depend on `status`, so a message can be written while the list is
  // loading or after it has failed. `retrySubscription` runs once a send has settled, whether or
  // not it succeeded.
  return (
    <AboveKeyboard coverable={bottom}>
      {status === 'loading' && <Spinner style={styles.filling} />}
      {status === 'failed' && <FailureMessage failure={failureOfRequest(error)} onRetry={reload} />}
      {status === 'ready' && (
        <MessageList
          paging={paging}
          messages={messages}
          onIsAtNewestChange={setIsAtNewest}
          otherUser={otherUser}
          isOtherUserTyping={isOtherUserTyping && canWrite}
          highlightedId={isDrawerOpen || confirmation ? selectedId : undefined}
          onMorePress={openMessageMenu}
        />
      )}
      <View style={{ paddingBottom: bottom }}>
        {canWrite ? (
          <ChatInputBar
            draft={draft}
            onDraftChange={(change) => actions.changeChatDraft(otherUserId, change)}
            showLoader={isCreatingChat}
            onSend={(messages) => void send(messages).finally(retrySubscription)}
            onStartTyping={() => sendTyping(true)}
            onStopTyping={() => sendTyping(false)}
          />
        ) : (
          <Typography variant="footnote" color="grey-extra-dark" align="center" style={styles.notice}>
            {t('pairvo.chat.read_only')}
          </Typography>
        )}
      </View>
      {confirmation && (
        <ConfirmAction {...confirmation} username={fullName} onClose={() => setConfirmation(undefined)} />
      )}
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  filling: { flex: 1 },
  notice: { padding: 20 },
});
