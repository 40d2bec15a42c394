import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';

import type { ItemKind } from '@/core/itemKinds';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { modelCache } from '@/core/store/modelCache';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import type { SwipeActionPropType } from '@/ui/cells/CellDataPropType';
import { CellList } from '@/ui/cells/CellList';
import { CELL_SIZE_MEDIUM } from '@/ui/cells/cellSizes';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';

import {
  showDeleteEventConfirmationDialog,
  showDeletePlaceConfirmationDialog,
} from '../../saving/confirmationDialogs';
import { useResultBanners } from '../../saving/useResultBanners';
import { getMyOwnItemsListData, type MyItemRow } from '../createdItemsSelectors';

type Props = {
  kind: ItemKind;
  isPublished: boolean;
  placeID?: number;
  /** While there are no rows, this takes the place of the empty message. */
  placeholder?: ReactElement;
};

/** A row stays until the server has answered, which invites a second press, also after the list was opened again. */
const deletingIDs = new Set<number>();

export const ItemList = ({ kind, isPublished, placeID, placeholder }: Props) => {
  const { t, locale } = useTranslation();
  const navigation = useNavigation();
  const { deleteItem } = useActionCreators();
  const { showSuccess, showFailure } = useResultBanners();
  const isEvent = kind === 'event';
  const rows = useSelector(
    (state: Parameters<typeof getMyOwnItemsListData>[0]) =>
      getMyOwnItemsListData(state, { type: kind, isPublished, placeID }),
    shallowEqual,
  );

  // A cell keeps its identity with its row, so that one changed item re-renders one cell.
  const cellOf = useMemo(
    () =>
      modelCache((row: MyItemRow) => ({
        ...row,
        onPress: () => navigation.navigate('itemDetail', { itemID: row.id }),
      })),
    [navigation],
  );

  const confirmAndDelete = async (itemID: number) => {
    const askToDelete = isEvent ? showDeleteEventConfirmationDialog : showDeletePlaceConfirmationDialog;
    if (deletingIDs.has(itemID) || !(await askToDelete(locale))) return;
    deletingIDs.add(itemID);
    const { error, payload, stale } = await deleteItem(itemID, isEvent);
    deletingIDs.delete(itemID);
    if (stale) return;
    // An item that was already deleted on another device is gone, as the owner wants it.
    if (error && !isRequestNotFound(payload))
      showFailure(payload, `delete_${kind}_error_banner_text_message`);
    else showSuccess(`delete_${kind}_success_banner_text_message`);
  };

  const swipeActions: SwipeActionPropType[] = [
    {
      icon: 'trash',
      accessibilityLabel: t(`my_${kind}s_delete_confirmation_dialog_title`),
      handler: (itemID) => void confirmAndDelete(Number(itemID)),
    },
  ];

  if (rows.length === 0) {
    const message = t(`my_${isPublished ? 'published' : 'not_published'}_${kind}s_content_empty`);
    return placeholder ?? <EmptyMessage message={message} style={styles.empty} />;
  }
  return (
    <CellList data={rows.map((row) => cellOf(row))} cellSize={CELL_SIZE_MEDIUM} swipeActions={swipeActions} />
  );
};

const styles = StyleSheet.create({
  empty: { flex: 1 },
});
