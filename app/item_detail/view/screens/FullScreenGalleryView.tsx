/*
 * Shows a set of images full screen with page dots, starting at the image that was tapped. Each
 * page turn updates the dots and is passed to the opener through a route parameter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { PageDots } from '@/ui/images/PageDots';
import { ZoomableGallery } from '@/ui/images/ZoomableGallery';

/** Shows zoomable images, and reports each page turn so that the opener's gallery can follow. */
export const FullScreenGalleryView = () => {
  const { navigationParams } = useBaseScreen<'fullScreenGalleryView'>();
  const { images, initialIndex = 0, onChangeImage } = navigationParams;
  // This state moves the dots only. The gallery keeps its own position and is given just the
  // starting index.
  const [index, setIndex] = useState(initialIndex);

  // The opener receives a direction, not an index: going from 2 to 3 sends 1, and from 3 to 2
  // sends -1.
  const onIndexChange = (next: number, previous: number) => {
    setIndex(next);
    onChangeImage?.(next > previous ? 1 : -1);
  };

  return (
    <View style={styles.screen}>
      {images.length > 0 && (
        <ZoomableGallery images={images} initialIndex={initialIndex} onIndexChange={onIndexChange} />
      )}
      <PageDots count={images.length} current={index} background="fade" />
    </View>
  );
};

// The parameters may be absent here, in which case the title is empty.
FullScreenGalleryView.navigationOptions = createLocalizedNavigationOptions<'fullScreenGalleryView'>(
  ({ route }) => ({
    title: route.params?.title ?? '',
    headerLeft: () => <HeaderCloseButton />,
  }),
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: nativeColor('grey-extra-light') } });
