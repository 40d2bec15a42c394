/*
 * Lets the user write a notification for an item's followers and choose who gets it. The receivers
 * are picked on another screen, which changes the selection held here. A successful send empties
 * the form, then either opens the new notification or reloads the item's list and goes back, while
 * a failure shows a banner. The request may outlast the user's stay, so navigation after it
 * happens only if this screen still has the focus.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { venuePath } from '@/core/http/apiURLs';
import type { OpenForm } from '@/core/http/OpenForm';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { useSelector } from '@/core/store/useSelector';
import { useFollowers } from '@/item_detail/followers/useFollowers';
import { useResetOnLeave } from '@/screen/leaving/useResetOnLeave';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Cell } from '@/ui/cells/Cell';
import { CELL_SIZE_LARGE } from '@/ui/cells/cellSizes';
import { Separator } from '@/ui/cells/Separator';
import { FormGroup } from '@/ui/forms/FormGroup';
import { MaxLengthValidator, NotBlankValidator } from '@/ui/forms/validators';

import { BottomButton } from '../../forms/BottomButton';
import { modalEditorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { stepPaddingHorizontal } from '../../forms/stepStyles';
import type { Selection } from '../../saving/ItemForm';
import { serializeMap } from '../../saving/serializeMap';
import { useResultBanners } from '../../saving/useResultBanners';
import type { FollowerNotificationsState } from '../followerNotificationsReducers';

const MAX_TITLE_LENGTH = 30;
const MAX_CONTENT_LENGTH = 70;

const atMost = (length: number) => [new NotBlankValidator(), new MaxLengthValidator(length)];

export const NewNotification = () => {
  const { navigation, navigationParams, t } = useBaseScreen<'newNotification'>();
  const { itemID, isAnEvent } = navigationParams;
  const { createNotification, fetchNotificationsForItem, resetCreateNotificationRequest } =
    useActionCreators();
  const { showSuccess, showFailure } = useResultBanners();
  // Clears the state of the create request on leaving, so the next visit doesn't begin with the
  // outcome of this one.
  useResetOnLeave(resetCreateNotificationRequest);
  const isSending = useSelector(
    (state: FollowerNotificationsState) => state.createNotificationRequest.sending,
  );
  const { hasNoFollowers } = useFollowers(itemID, venuePath(isAnEvent));
  // hasErrors starts as true, which keeps the send button disabled until FormGroup reports a valid
  // model.
  const [{ title, content, hasErrors }, setForm] = useState({ title: '', content: '', hasErrors: true });
  const [sentCount, setSentCount] = useState(0);
  // State without a setter keeps one object for as long as the screen is mounted, so repeated
  // attempts pass the same openForm to the request.
  const [openForm] = useState<OpenForm>({});
  const [selectedUsers, setSelectedUsers] = useState<Selection<string>>(() => new Map());

  const send = useSingleFlight(async () => {
    const result = await createNotification({ itemID, title, content, selectedUsers }, isAnEvent, openForm);
    // A stale result ends here, without a banner, a reset or any navigation.
    if (result.stale) return;
    if (result.error) {
      // If the target wasn't found, another attempt has no use, so the form closes and the banner
      // is still shown. After other errors the form stays open with its texts, ready for another
      // try.
      if (isRequestNotFound(result.payload) && navigation.isFocused()) navigation.goBack();
      showFailure(result.payload, 'notification_create_error_banner_text_message');
    } else {
      // The form stays open if the user has moved on, and must not offer the same notification again.
      setSentCount((count) => count + 1);
      // The new key resets only the fields. The selection lives in this component and has to be
      // emptied separately, after which it stands for everyone again.
      setSelectedUsers(new Map());
      const notificationID = result.payload.json?.data?.id;
      // The response may come without an id, and then there is no detail to open.
      if (notificationID && navigation.isFocused()) {
        // The detail lies below this modal, so opening it closes the form.
        navigation.navigate('notificationDetail', { notificationID, sentFor: { itemID, isAnEvent } });
      } else {
        // Reached when the id is missing or the user has moved on. The reload isn't awaited, so it
        // doesn't hold up going back.
        void fetchNotificationsForItem(itemID, venuePath(isAnEvent));
        if (navigation.isFocused()) navigation.goBack();
      }
      // Shown on both paths, even if the user is on another screen by now.
      showSuccess('notification_create_success_banner_text_message');
    }
  });

  // Having no followers takes precedence over the selection. With three users selected, the text
  // is the quantity label, then 3, then the word for users, which gets the count too so that it
  // can agree with it.
  const describeReceivers = () => {
    if (hasNoFollowers) return t('followers_empty_text');
    const count = serializeMap(selectedUsers).length;
    if (count === 0) return t('notification_visibility_everyone');
    return `${t('notification_visibility_quantity')} ${count} ${t('notification_visibility_users_text', { count })}`;
  };

  return (
    <FormScreen
      footer={
        <BottomButton
          text={t('new_notification_send_button')}
          disabled={hasErrors || hasNoFollowers}
          loading={isSending}
          onPress={send}
        />
      }
    >
      <View style={[stepPaddingHorizontal, styles.form]}>
        <FormGroup
          // A new key empties the fields.
          key={sentCount}
          withButton={false}
          showRequiredCharacter
          hideTrailingIcon
          onChangeModel={(model, isInvalid) =>
            setForm({ title: String(model.title), content: String(model.content), hasErrors: isInvalid })
          }
          inputs={[
            {
              name: 'title',
              label: t('new_notification_title_label'),
              required: true,
              onSubmitValidations: atMost(MAX_TITLE_LENGTH),
            },
            {
              name: 'content',
              type: 'text-area',
              label: t('new_notification_content_label'),
              required: true,
              maxLength: MAX_CONTENT_LENGTH,
              onSubmitValidations: atMost(MAX_CONTENT_LENGTH),
            },
          ]}
        />
      </View>
      <Separator height={8} />
      <Cell
        size={CELL_SIZE_LARGE}
        touchableStyle="highlight"
        data={{
          id: 'receivers',
          title: t('notification_visibility_title'),
          description: t('notification_visibility_description'),
          meta: describeReceivers(),
          trailingIcon: 'arrow-right-simple',
          // The setter travels with the selection, so the other screen can update the state here
          // while this one stays mounted beneath it.
          onPress: () =>
            navigation.navigate('selectUsers', { itemID, isAnEvent, selectedUsers, setSelectedUsers }),
        }}
      />
    </FormScreen>
  );
};

NewNotification.navigationOptions = modalEditorOptions('new_notification_text');

const styles = StyleSheet.create({
  form: { paddingVertical: 24 },
});
