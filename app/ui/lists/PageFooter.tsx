import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

/** The footer keeps its height while idle, so that the rows above do not jump. */
export const PageFooter = ({ isLoading }: { isLoading: boolean }) => {
  const { t } = useTranslation();
  return (
    <View style={styles.footer}>
      {isLoading && <ActivityIndicator size="small" color="#222" aria-label={t('general_text_loading')} />}
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { height: 76, alignItems: 'center', justifyContent: 'center' },
});
