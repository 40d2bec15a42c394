import { lazy, Suspense } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

export type ZoomableGalleryProps = {
  /** Their addresses. */
  images: readonly string[];
  initialIndex?: number;
  /** Another image has come into view. */
  onIndexChange?: (index: number) => void;
};

const ZoomablePages = lazy(async () => ({ default: (await import('./ZoomablePages')).ZoomablePages }));

/** Images one at a time, as large as there is room, that two fingers make larger. */
export const ZoomableGallery = (props: ZoomableGalleryProps) => (
  <Suspense fallback={<ActivityIndicator color={nativeColor('brand')} style={styles.loader} />}>
    <ZoomablePages {...props} />
  </Suspense>
);

const styles = StyleSheet.create({ loader: { flex: 1 } });
