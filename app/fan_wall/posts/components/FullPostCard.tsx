/*
 * Renders one post in full and links two galleries: the one in the card and the full-screen one. A
 * press on an image, or an initial index at mount, navigates to the full screen, which reports
 * each step back through a callback so that the card's gallery moves along.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { Gallery, type GalleryHandle } from '@/ui/images/Gallery';
import { Card } from '@/ui/lists/Card';

import { entryStyles } from '../../entries/components/entryStyles';
import { EntryText } from '../../entries/components/EntryText';
import type { FanWallPost } from '../FanWallPost';
import { PostFooter } from './PostFooter';
import { PostHeader } from './PostHeader';

type Props = {
  post: FanWallPost;
  venueIsAnEvent: boolean;
  /** The image with this index opens in full screen as soon as the card has mounted. */
  initialImageIndex?: number;
  onLayout: (event: LayoutChangeEvent) => void;
};

/** Shows a post's whole text, and its images in a gallery that follows the full-screen one. */
export const FullPostCard = ({ post, venueIsAnEvent, initialImageIndex, onLayout }: Props) => {
  const navigation = useNavigation();
  const gallery = useRef<GalleryHandle>(null);
  // Images without a url are left out, and openImage counts within this shorter list: if the
  // second of three has none, the third gets index 1.
  const images = post.images.flatMap(({ url }) => url ?? []);

  const openImage = (initialIndex: number) =>
    navigation.navigate('fullScreenGalleryView', {
      title: post.author.fullname,
      images,
      initialIndex,
      // The step is relative, and the optional call does nothing once the gallery has unmounted.
      onChangeImage: (step) => gallery.current?.scrollBy(step),
    });

  // openImage is new at each render. As a dependency of the effect it would open the full screen
  // again and again; the effect event reads the latest one without being a dependency.
  const openInitialImage = useEffectEvent(openImage);
  useEffect(() => {
    // Index 0 is a valid image, hence the comparison with undefined.
    if (initialImageIndex !== undefined) openInitialImage(initialImageIndex);
  }, [initialImageIndex]);

  // The gallery's start index is capped at the last image: 3 becomes 1 when two are left.
  return (
    <Card marginTop={0} onLayout={onLayout}>
      <PostHeader post={post} venueIsAnEvent={venueIsAnEvent} />
      {post.hasBody && (
        <View style={entryStyles.text}>
          <EntryText text={post.body} variant="body" />
        </View>
      )}
      {post.hasImages && (
        <Gallery
          // An edit may remove the page that the gallery is on.
          key={images.length}
          ref={gallery}
          images={images}
          index={Math.min(initialImageIndex ?? 0, images.length - 1)}
          aspectRatio={0.685}
          loop={false}
          onImagePress={openImage}
          style={styles.gallery}
        />
      )}
      <PostFooter post={post} venueIsAnEvent={venueIsAnEvent} showShortCommentsCount />
    </Card>
  );
};

const styles = StyleSheet.create({ gallery: { marginVertical: 8 } });
