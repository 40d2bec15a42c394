/*
 * Shows an icon and a translated sentence where a page's list would be. The private variant serves
 * both a page that came back empty because of its setting and a tab whose page isn't mounted.
 */
import { StyleSheet } from 'react-native';

import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import type { IconName } from '@/ui/icons/icons';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';

type Props = { icon: IconName; textKey: TextKey };

/** Says why a page of a profile has nothing to show. */
export const PageMessage = ({ icon, textKey }: Props) => {
  const { t } = useTranslation();
  return <EmptyMessage icon={icon} iconSize={46} message={t(textKey)} style={styles.message} />;
};

export const PrivateContent = () => <PageMessage icon="eye-barred" textKey="user_profile_private_content" />;

const styles = StyleSheet.create({
  message: { marginTop: 64, paddingHorizontal: 40 },
});
