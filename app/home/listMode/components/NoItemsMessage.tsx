import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';
import { Typography } from '@/ui/text/Typography';

/** The inline form stands under a section's title; the other fills the place of a whole list. */
export const NoItemsMessage = ({ isInline = false }: { isInline?: boolean }) => {
  const { t } = useTranslation();
  const message = t('search_items_empty');
  if (!isInline) return <EmptyMessage icon="lens" message={message} style={styles.alone} />;
  return (
    <Typography variant="footnote" color="grey-extra-dark" align="center" style={styles.inline}>
      {message}
    </Typography>
  );
};

const styles = StyleSheet.create({
  alone: { paddingVertical: 64 },
  inline: { marginHorizontal: 34, marginBottom: 24 },
});
