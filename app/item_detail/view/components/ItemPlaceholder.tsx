/*
 * Draws a navigation bar with a back button above a loading placeholder, for the time when there
 * is no item to show. The caller supplies the failure and the retry, which go straight on to the
 * placeholder.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { useHeaderMetrics } from '@/core/edition/useHeaderMetrics';
import { nativeColor } from '@/core/theme/currentTheme';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { HeaderBackButton } from '@/screen/headers/HeaderBackButton';
import { LoadingPlaceholder } from '@/ui/loading/LoadingPlaceholder';

/**
 * `failureText` is left out because the component sets it itself, after the spread props.
 */
type Props = Omit<ComponentProps<typeof LoadingPlaceholder>, 'failureText'> & { onBackPress: () => void };

/** Takes the place of an item that has yet to arrive. The route has no header, because the item brings its own. */
export const ItemPlaceholder = ({ onBackPress, ...props }: Props) => {
  const { t } = useTranslation();
  // The status bar's height is padding inside the header's height, so the button is centred in the
  // part below the status bar.
  const { headerHeight, headerStatusBarHeight } = useHeaderMetrics();
  return (
    <View style={containerStyles}>
      <View style={[styles.bar, { height: headerHeight, paddingTop: headerStatusBarHeight }]}>
        <HeaderBackButton onPress={onBackPress} />
      </View>
      <LoadingPlaceholder {...props} failureText={t('item_not_loaded')} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: nativeColor(navigationBarTheme.backgroundColor),
  },
});
