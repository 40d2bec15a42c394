/*
 * Shows the button for an item's current status and carries out the move behind it.
 * CONFIG_BY_STATUS turns the status into a button and a next status. A press on a published item
 * first opens the popup, whose confirmation calls changeStatus, while other items call it
 * directly. The component doesn't set the new status itself: it follows the item that its parent
 * passes in.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Item } from '@/catalogue/items/Item';
import { ITEM_STATUS_IN_REVIEW } from '@/catalogue/items/itemStatuses';
import { hideRequestApprovalButton } from '@/core/edition/layoutConstants';
import { isOutage } from '@/core/http/ApiResponse';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { refreshHome } from '@/home/overview/homeKey';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { Button } from '@/ui/buttons/Button';

import { ConfirmPopup } from '../../forms/ConfirmPopup';
import { useResultBanners } from '../../saving/useResultBanners';
import { CONFIG_BY_STATUS } from '../configByStatus';

/** Offers the one move that the item's status allows. */
export const StatusButton = ({ item }: { item: Item }) => {
  const { t } = useTranslation();
  const { changeMyItemStatus, fetchMyItem } = useActionCreators();
  const { showFailure } = useResultBanners();
  const [isConfirming, setIsConfirming] = useState(false);
  const [isChanging, setIsChanging] = useState(false);
  // A status without an entry gives an empty object, so both values are undefined and nothing is
  // rendered.
  const { button, nextStatus } = CONFIG_BY_STATUS[item.status ?? ''] ?? {};

  // A late reading may find the item concealed during the question, and agreeing to it would publish the item again.
  if (isConfirming && !item.isPublished) setIsConfirming(false);

  // The button and the popup's confirmation share this one guarded function, so a quick second
  // press can't send the move twice.
  const changeStatus = useSingleFlight(async () => {
    if (!nextStatus) return;
    setIsConfirming(false);
    setIsChanging(true);
    const { error, payload, stale } = await changeMyItemStatus(item.id, item.isAnEvent, nextStatus);
    // Loading ends before the stale check, or a stale answer would leave the button spinning.
    setIsChanging(false);
    if (stale) return;
    if (error) {
      showFailure(payload, 'general_errors_unknown_error');
      // The status may have changed on the server, which then refuses this move every time.
      if (!isOutage(payload)) void fetchMyItem(item.id, item.isAnEvent);
    } else if (nextStatus !== ITEM_STATUS_IN_REVIEW) {
      // Of the configured moves, only publishing and concealing get here. A request for review
      // leaves the home screen as it is.
      refreshHome();
    }
  });

  // This return comes after the hooks, whose order must not depend on the status.
  if (hideRequestApprovalButton || !button) return null;
  return (
    <>
      <Button
        {...button}
        text={t(button.text)}
        loading={isChanging}
        onPress={item.isPublished ? () => setIsConfirming(true) : changeStatus}
        style={styles.button}
      />
      <ConfirmPopup
        visible={isConfirming}
        icon="eye-barred"
        textKey={item.isAnEvent ? 'item_detail_conceal_event_description' : 'item_detail_conceal_description'}
        onOkPress={changeStatus}
        onCancelPress={() => setIsConfirming(false)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  button: { marginTop: 20 },
});
