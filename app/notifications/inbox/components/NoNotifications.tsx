/*
 * Shows a bell with a translated title and message in place of an empty list. The list leaves it
 * out during a refresh, when entries may still arrive.
 */
import { StyleSheet } from 'react-native';

import { spacings } from '@/core/theme/spacings';
import { useTranslation } from '@/localisation/useTranslation';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';

export const NoNotifications = () => {
  const { t } = useTranslation();
  return (
    <EmptyMessage
      icon="bell"
      title={t('notifications_empty_title')}
      message={t('notifications_empty_description')}
      style={styles.empty}
    />
  );
};

const styles = StyleSheet.create({ empty: { paddingTop: spacings.large } });
