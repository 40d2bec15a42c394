/*
 * Serves all privacy settings with one screen: the `setting` parameter of the route picks an entry
 * of `privacyChoices`, which supplies the selector, the setter and the options. For a signed-in
 * user the options appear only once the server's settings are in the store, so a default is not
 * shown as the user's own choice. Until then there is a spinner, or a failure message with a
 * retry.
 */
import { StyleSheet, View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import type { TextKey } from '@/localisation/Translate';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { CellList } from '@/ui/cells/CellList';
import { FailureMessage } from '@/ui/loading/FailureMessage';
import { Spinner } from '@/ui/loading/Spinner';

import { useSettingChange } from '../../forms/useSettingChange';
import { PRIVACY_SETTING_VALUE, type PrivacySetting } from '../AccountSettings';
import { privacyChoices } from '../privacyChoices';
import { useAccountSettings } from '../useAccountSettings';

const { PUBLIC, PRIVATE, ONLY_MATCH_USER } = PRIVACY_SETTING_VALUE;

/**
 * The Record type demands a label for each privacy value, so a new value does not compile until it
 * has one here.
 */
const labelKeys: Record<PrivacySetting, TextKey> = {
  [PUBLIC]: 'privacy_options_public_text',
  [PRIVATE]: 'privacy_options_private_text',
  [ONLY_MATCH_USER]: 'privacy_options_only_matched_users_text',
};

/** A press applies an option at once. The check mark follows the store, so it moves back after a refusal. */
export const PrivacySelection = () => {
  const { t, navigationParams } = useBaseScreen<'privacySelection'>();
  const { get, setter, options } = privacyChoices[navigationParams.setting];
  // The setter is looked up by name, so a press dispatches the action that belongs to the setting
  // in the route.
  const setPrivacy = useActionCreators()[setter];
  const followChange = useSettingChange();
  const { isKnown, failure, retry } = useAccountSettings();
  const value = useSelector(get);
  // Display settings are booleans and must be mapped to an option before comparing: false ticks
  // private. An undefined value matches no option, so nothing is ticked.
  const privacySelected = typeof value === 'boolean' ? (value ? PUBLIC : PRIVATE) : value;

  return (
    <View style={containerStyles}>
      {!isKnown && !failure && <Spinner style={styles.spinner} />}
      {failure && <FailureMessage failure={failure} onRetry={retry} />}
      {isKnown && (
        <CellList
          data={options.map((option) => ({
            id: option,
            title: t(labelKeys[option]),
            trailingIcon: option === privacySelected ? 'check' : undefined,
            isSelected: option === privacySelected,
            // The handler does not wait for the change; its promise goes to `followChange`.
            onPress: () => void followChange(setPrivacy(option)),
          }))}
        />
      )}
    </View>
  );
};

// The title stays undefined if the route has no parameters. With the setting 'age' it is the
// translation of 'account_privacy_age_screen_title'.
PrivacySelection.navigationOptions = createLocalizedNavigationOptions<'privacySelection'>(({ route }, t) => ({
  title: route.params?.setting && t(privacyChoices[route.params.setting].screenTitleKey),
}));

const styles = StyleSheet.create({ spinner: { flex: 1 } });
