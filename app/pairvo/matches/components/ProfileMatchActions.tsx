/*
 * Shows the buttons that fit the state of a request and carries out what they ask. Matching,
 * accepting and rejecting are sent at once, deleting and unblocking ask first, and cancelling,
 * unmatching and blocking start from a drawer and then ask. Requests that need an answer run
 * inside `ConfirmAction`, which shows their progress, while direct ones mark the pressed button as
 * loading. The main buttons are disabled while the store reports a change to this request, and the
 * new state comes back through `match`.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import type { MatchRequest } from '@/core/user/MatchRequest';
import type { UserProfile } from '@/core/user/UserProfile';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { Button } from '@/ui/buttons/Button';

import { parseChat } from '../../chat/chatRecords';
import { ConfirmAction, type Confirmation } from '../../components/ConfirmAction';
import type { PairvoState } from '../../pairvoReducer';
import { type MatchButtonName, matchButtonsFor } from '../matchButtonsFor';
import { isChangingMatchRequest } from '../matchSelectors';
import { MatchButton } from './MatchButton';

type Props = {
  /** This is the other user, or null when their account is gone. */
  profile: UserProfile | null;
  match: MatchRequest | null;
  /** In a row the buttons are small, and there is none for blocking. */
  placement?: 'header' | 'row';
};

const ROUND = { rounded: true, iconSize: 24, surfaceColor: 'grey-extra-light-buttons' } as const;

export const ProfileMatchActions = ({ profile, match, placement = 'header' }: Props) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const actions = useActionCreators();
  const currentUserID = useSelector(getCurrentUserID) ?? '';
  // This only says which button was pressed here. Whether the buttons are disabled depends on
  // `isBusy`, which also covers a change that was started elsewhere.
  const [loadingButton, setLoadingButton] = useState<MatchButtonName>();
  const [confirmation, setConfirmation] = useState<Confirmation>();

  const isRow = placement === 'row';
  const fullName = profile?.fullName ?? t('pairvo.deleted_user_name');
  const userId = profile?.id;
  // Both ids are given because either can be missing: there is no match before the first request,
  // and no user id once the account is gone.
  const isBusy = useSelector((state: PairvoState) =>
    isChangingMatchRequest(state, { userID: userId, matchID: match?.id }),
  );
  // If this is undefined, the conversation screen looks for the chat by `userId` instead.
  const chatId = parseChat(match?.chat)?.id;
  const buttons = profile ? matchButtonsFor(match, currentUserID) : (['delete'] as const);

  // The request is already running when it is passed in. Only its end matters here, since its
  // outcome reaches the buttons through the store.
  const send = (name: MatchButtonName, request: Promise<unknown>) => {
    setLoadingButton(name);
    void request.then(() => setLoadingButton(undefined));
  };

  // The subject becomes part of the text key, so 'cancel' gives
  // `pairvo.popup_messages.cancel_request`, and a new subject needs a text of that form. Setting
  // the state mounts the popup, and nothing is sent before OK is pressed.
  const ask = (
    subject: 'cancel' | 'unmatch' | 'block' | 'unblock' | 'delete',
    onOkPress: Confirmation['onOkPress'],
  ) => setConfirmation({ textKey: `pairvo.popup_messages.${subject}_request`, onOkPress });

  // The checks follow what each action needs. 'match' needs only a user, 'delete' only a request,
  // and the others need both.
  const press = (name: MatchButtonName) => {
    if (name === 'match' && userId) return send(name, actions.sendMatchRequestTo(userId));
    if (!match) return;
    const { id } = match;
    // This must come before the check of `userId`, because the button is offered when the account,
    // and with it the id, is gone.
    if (name === 'delete') return ask('delete', () => actions.unmatchRequest(id));
    if (!userId) return;
    switch (name) {
      case 'accept':
        return send(name, actions.updateMatchRequestStatus(id, 'matched', userId, fullName));
      case 'reject':
        return send(name, actions.updateMatchRequestStatus(id, 'rejected', userId, fullName));
      case 'requested':
        // The drawer gets the question as a callback, so opening it cancels nothing yet.
        return actions.openDrawerPairvoRequested(() =>
          ask('cancel', () => actions.cancelMatchRequest(id, userId)),
        );
      case 'matched':
        return actions.openDrawerPairvoMatched(() =>
          ask('unmatch', () => actions.unmatchRequest(id, userId)),
        );
      case 'blocked':
        return ask('unblock', () => actions.unblockPairvoUser(id, userId, fullName, chatId));
    }
  };

  const openChat = () =>
    navigation.navigate('chatConversation', {
      fullName,
      userId,
      chatId,
      fromProfile: true,
      deletedUser: !profile,
    });

  // The chat button depends on the match alone, so a conversation with a deleted user can still be
  // opened. Blocking needs a user id and a request that isn't blocked already.
  return (
    <View style={[styles.buttons, !isRow && styles.belowHeader]}>
      {buttons.map((name, index) => (
        <MatchButton
          // A button that changes its name keeps the keyboard focus.
          key={index}
          name={name}
          isCompact={isRow}
          disabled={isBusy}
          loading={name === loadingButton}
          onPress={() => press(name)}
        />
      ))}
      {match?.status === 'matched' && (
        <Button
          {...ROUND}
          icon="comment"
          iconColor="primary"
          size={isRow ? 'small' : 'base'}
          accessibilityLabel={t('pairvo.chat.write_to', { name: fullName })}
          onPress={openChat}
        />
      )}
      {!isRow && userId && match?.status !== 'blocked' && (
        <Button
          {...ROUND}
          icon="more"
          iconColor="grey-more-icon"
          accessibilityLabel={t('pairvo.chat.more')}
          onPress={() =>
            actions.openDrawerPairvoMore(() =>
              ask('block', () => actions.blockPairvoUser(userId, fullName, chatId)),
            )
          }
        />
      )}
      {confirmation && (
        <ConfirmAction {...confirmation} username={fullName} onClose={() => setConfirmation(undefined)} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  belowHeader: { paddingHorizontal: 13, paddingBottom: 22 },
});
