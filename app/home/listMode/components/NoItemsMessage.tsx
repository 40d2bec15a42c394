import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

/** Until the last page has come, nobody knows that nothing matches. */
export const AreListsLoading = createContext(false);

/** The inline form stands under a section's title; the other fills the place of a whole list. */
export const NoItemsMessage = ({ isInline = false }: { isInline?: boolean }) => {
  const { t } = useTranslation();
  const message = t('search_items_empty');
  if (!isInline) {
    if (use(AreListsLoading)) return <Spinner size="large" style={styles.spinner} />;
    return <EmptyMessage icon="lens" message={message} style={styles.alone} />;
  }
  return (
    <Typography variant="footnote" color="grey-extra-dark" align="center" style={styles.inline}>
      {message}
    </Typography>
  );
};

const styles = StyleSheet.create({
  spinner: { marginTop: 24 },
  alone: { paddingVertical: 64 },
  inline: { marginHorizontal: 34, marginBottom: 24 },
});
