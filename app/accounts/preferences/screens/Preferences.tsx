/*
 * Shows the preferences menu with buttons below it that depend on the session. The current user
 * decides whether the main button logs in or out, and whether the dashboard button appears. While
 * someone is logged in, each visit to the screen also refreshes the number of updates.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { dashboardURL } from '@/core/http/apiURLs';
import { openSafeURL } from '@/core/links/openSafeURL';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Button } from '@/ui/buttons/Button';
import { CELL_SIZE_SMALL } from '@/ui/cells/cellSizes';
import { SwipeableSectionList } from '@/ui/cells/SwipeableSectionList';

import type { SessionState } from '../../session/sessionReducers';
import { BottomActions } from '../components/BottomActions';
import { usePreferencesMenu } from '../usePreferencesMenu';

/** `btoa` takes bytes, and throws on a character beyond Latin-1. */
const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

export const Preferences = () => {
  const { t, navigation } = useBaseScreen<'preferences'>();
  const { logout, fetchNumberOfUpdates, showError } = useActionCreators();
  const currentUser = useSelector(getCurrentUser);
  const isLoggingOut = useSelector((state: SessionState) => state.logoutRequest.sending);
  const sections = usePreferencesMenu();
  // A plain boolean keeps the focus effect below from running again each time the user object is
  // replaced while the login stays the same.
  const userIsLoggedIn = currentUser !== null;

  // useFocusEffect runs again when its callback changes, so without useCallback every render of
  // the focused screen would fetch once more.
  useFocusEffect(
    useCallback(() => {
      // The braces and void keep the promise from being returned, as an effect may return only a
      // cleanup function or nothing.
      if (userIsLoggedIn) void fetchNumberOfUpdates();
    }, [userIsLoggedIn, fetchNumberOfUpdates]),
  );

  // The same button serves both cases. Without a user it opens the landing screen and stops there,
  // so logout is called only with a session.
  const onSessionPress = async () => {
    if (!userIsLoggedIn) return navigation.navigate('landing');
    // Only a lost connection makes a logout fail.
    const { error } = await logout();
    // Only the failure is handled here. After a success, the missing user in the store turns the
    // label back to login.
    if (error) showError('general_errors_no_connection');
  };

  // Passed to the list as its footer, so the buttons belong to the list and not to a bar beside
  // it. The optional chaining hides the dashboard button when there is no user, and its address is
  // built only on a press, when the user's email is at hand.
  const actions = (
    <BottomActions>
      {currentUser?.isProUser && (
        <Button
          text={t('preferences_dashboard_button_label')}
          surfaceColor="primary"
          onPress={() => void openSafeURL(`${dashboardURL}?et=${toBase64(currentUser.email)}`)}
        />
      )}
      <Button
        text={t(userIsLoggedIn ? 'preferences_logout_button_label' : 'preferences_login_button_label')}
        loading={isLoggingOut}
        onPress={onSessionPress}
      />
    </BottomActions>
  );

  return (
    <View style={containerStyles}>
      <SwipeableSectionList
        sections={sections}
        cellSize={CELL_SIZE_SMALL}
        stickySectionHeadersEnabled={false}
        footer={actions}
      />
    </View>
  );
};

Preferences.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('preferences_title'),
}));
