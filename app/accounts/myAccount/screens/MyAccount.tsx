/*
 * Shows the account menu, with the button that deletes the account below it. Each user can edit
 * their account, but the entry for changing the password depends on a flag of the user.
 */
import { View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { BottomActions } from '../../preferences/components/BottomActions';
import { createMenuEntry, SettingsMenuList } from '../../preferences/components/SettingsMenuList';
import { DeleteAccountButton } from '../components/DeleteAccountButton';

const editAccount = createMenuEntry('my_account_menu_edit_account_text', 'editAccount');
const changePassword = createMenuEntry('my_account_menu_change_password_text', 'changePassword');

export const MyAccount = () => {
  // The result is unused, but the hook still has to run, and before the early return below: React
  // needs the same hooks in the same order at each render, including the one in which a logout has
  // cleared the user.
  useBaseScreen<'myAccount'>();
  const currentUser = useSelector(getCurrentUser);
  // A logout clears the user before this screen has unmounted.
  if (!currentUser) return null;

  return (
    <View style={containerStyles}>
      <SettingsMenuList
        entries={currentUser.isTarnovaAccount ? [editAccount, changePassword] : [editAccount]}
      />
      <BottomActions>
        <DeleteAccountButton />
      </BottomActions>
    </View>
  );
};

MyAccount.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('preferences_menu_my_account_text'),
}));
