/*
 * Builds placeholder screens from a text key and an icon, using the same translated text as the
 * message on the page and as the navigation title.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { TextKey } from '@/localisation/Translate';
import { createLocalizedNavigationOptions } from '@/screen/createLocalizedNavigationOptions';
import { useBaseScreen } from '@/screen/useBaseScreen';
import type { IconName } from '@/ui/icons/icons';
import { Card } from '@/ui/lists/Card';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';

/** Creates a placeholder for a tab that has no screen yet. */
export const createEmptyTab = (titleKey: TextKey, icon: IconName) => {
  // Every call of the factory creates a new component type. Call it once, outside rendering, or
  // React would unmount and rebuild the tab on each render.
  const EmptyTab = () => {
    const { t } = useBaseScreen();
    return (
      <View style={styles.page}>
        <Card expand>
          <EmptyMessage icon={icon} message={t(titleKey)} style={styles.message} />
        </Card>
      </View>
    );
  };
  EmptyTab.navigationOptions = createLocalizedNavigationOptions((_, t) => ({ title: t(titleKey) }));
  return EmptyTab;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: nativeColor('grey-extra-light') },
  message: { flex: 1 },
});
