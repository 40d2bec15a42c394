import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { containerStyles } from '@/core/edition/layoutConstants';
import { venuePath } from '@/core/http/apiURLs';
import type { FollowersState } from '@/item_detail/followers/followersReducers';
import {
  getItemFollowersListData,
  getItemHasMoreFollowers,
} from '@/item_detail/followers/followersSelectors';
import { useActionCreators } from '@/screen/connectScreen';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Separator } from '@/ui/cells/Separator';
import { UsersList } from '@/ui/cells/UsersList';
import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';

import { CheckRow } from '../../forms/CheckRow';
import { modalEditorOptions } from '../../forms/editorOptions';
import { useSaveButton } from '../../forms/useSaveButton';
import type { Selection } from '../../saving/ItemForm';
import { toggleSelected } from '../../saving/toggleSelected';

const NOBODY: Selection<string> = new Map();

export const SelectUsers = () => {
  const { navigation, navigationParams, t } = useBaseScreen<'selectUsers'>();
  const { itemID, isAnEvent, selectedUsers, setSelectedUsers } = navigationParams;
  const { fetchFollowersForItem, fetchMoreFollowersForItem } = useActionCreators();
  const followers = useSelector((state: FollowersState) => getItemFollowersListData(state, { itemID }));
  const hasMore = useSelector((state: FollowersState) => getItemHasMoreFollowers(state, { itemID }));
  // The choice is empty while everyone is selected, which is also how the form says "everyone".
  const [{ isEveryone, choice }, setSelection] = useState({
    isEveryone: selectedUsers.size === 0,
    choice: selectedUsers,
  });

  const itemType = venuePath(isAnEvent);
  const [isRefreshing, refresh] = useLoadingCallback(
    () => fetchFollowersForItem(itemID, itemType),
    [itemID, itemType],
  );
  const [isLoadingMore, loadMore] = useLoadingCallback(
    () => fetchMoreFollowersForItem(itemID, itemType),
    [itemID, itemType],
  );
  useEffect(() => refresh(), [refresh]);

  useSaveButton(true, () => {
    setSelectedUsers(choice);
    navigation.goBack();
  });

  return (
    <View style={containerStyles}>
      <CheckRow
        label={t('select_everyone_text')}
        isChecked={isEveryone}
        onPress={() => setSelection({ isEveryone: !isEveryone, choice: NOBODY })}
        style={styles.everyone}
      />
      <Separator height={8} />
      <UsersList
        renderCheckBox
        usersData={followers.map(({ id, fullName, email, avatar }) => ({
          id,
          title: fullName,
          description: email,
          image: avatar ?? 'user',
          checkBoxValue: isEveryone || choice.get(id),
          onPress: () => setSelection({ isEveryone: false, choice: toggleSelected(choice, id) }),
        }))}
        fetchUsers={refresh}
        fetchingUsers={isRefreshing}
        fetchMoreUsers={loadMore}
        fetchingMoreUsers={isLoadingMore}
        hasMoreUsers={hasMore}
      />
    </View>
  );
};

SelectUsers.navigationOptions = modalEditorOptions('select_users_title');

const styles = StyleSheet.create({
  everyone: { flexDirection: 'row-reverse', height: 60, paddingHorizontal: 15 },
});
