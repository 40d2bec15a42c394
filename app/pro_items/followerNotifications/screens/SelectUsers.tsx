/*
 * Lets the user choose which followers of an item receive a notification, either everyone or
 * single people. The route hands over the current choice and a setter, and the screen edits a
 * local copy of it. Only the save button passes that copy back through the setter and then closes
 * the screen, so leaving in another way keeps the opener's choice as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { venuePath } from '@/core/http/apiURLs';
import { useFollowers } from '@/item_detail/followers/useFollowers';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Separator } from '@/ui/cells/Separator';
import { UsersList } from '@/ui/cells/UsersList';

import { CheckRow } from '../../forms/CheckRow';
import { modalEditorOptions } from '../../forms/editorOptions';
import { useSaveButton } from '../../forms/useSaveButton';
import type { Selection } from '../../saving/ItemForm';
import { toggleSelected } from '../../saving/toggleSelected';

/**
 * Each press on the row for everyone puts this same map into the state, so it must never be
 * changed in place.
 */
const NOBODY: Selection<string> = new Map();

export const SelectUsers = () => {
  const { navigation, navigationParams, t } = useBaseScreen<'selectUsers'>();
  const { itemID, isAnEvent, selectedUsers, setSelectedUsers } = navigationParams;
  const { followers, listProps } = useFollowers(itemID, venuePath(isAnEvent));
  // The choice is empty while everyone is selected, which is also how the form says "everyone".
  const [{ isEveryone, choice }, setSelection] = useState({
    isEveryone: selectedUsers.size === 0,
    choice: selectedUsers,
  });

  // The button is always enabled, because an unchanged choice can be saved too. The setter runs
  // before goBack, so the opener has the new choice when it shows again.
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
          // While everyone is ticked the choice is empty, so pressing one person starts from
          // nobody and leaves a choice of that one person.
          onPress: () => setSelection({ isEveryone: false, choice: toggleSelected(choice, id) }),
        }))}
        {...listProps}
      />
    </View>
  );
};

SelectUsers.navigationOptions = modalEditorOptions('select_users_title');

const styles = StyleSheet.create({
  everyone: { flexDirection: 'row-reverse', height: 60, paddingHorizontal: 15 },
});
