/*
 * Shows a user's latest photos as a grid whose thumbnails open a full-screen gallery. Loading goes
 * through useFirstPage, as there are no further pages, and the images come from the store by user
 * ID. What the tab shows depends first on whether there are images, and then on the state of the
 * load.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserAccessToken } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { ImagesGrid } from '@/ui/images/ImagesGrid';
import { createThumbnailSourceCreatorFromAccessToken } from '@/ui/images/thumbnailSource';
import { useBottomInset } from '@/ui/layout/useBottomInset';
import { ListFailure } from '@/ui/lists/ListFailure';
import { ScrollArea } from '@/ui/lists/ScrollArea';
import { useFirstPage } from '@/ui/lists/usePagedList';
import { Spinner } from '@/ui/loading/Spinner';

import { EmptyPage } from '../../profile/components/EmptyPage';
import type { ProfilePageProps } from '../../profile/ProfilePageProps';
import { useLoadOnShow } from '../../profile/useLoadOnShow';
import { getUserLastPhotosSelector, type PhotosState } from '../photosSelectors';

export const PhotosTabContainer = (props: ProfilePageProps) => {
  const { userID, isCurrentUser } = props;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { fetchUserLastPhotos } = useActionCreators();
  const images = useSelector((state: PhotosState) => getUserLastPhotosSelector(state, { userID }));
  const bottomInset = useBottomInset();
  const accessToken = useSelector(getCurrentUserAccessToken);

  const { refreshing, onRefresh, loadError } = useFirstPage(fetchUserLastPhotos, userID);
  // Uses the same onRefresh as the retry button, so a load on show also updates refreshing and
  // loadError.
  useLoadOnShow(onRefresh, isCurrentUser);

  // The index counts within images, while the gallery receives the URLs alone. The two line up
  // because requestLastPhotos keeps just the records that have a url.
  const openGallery = (initialIndex: number) =>
    navigation.navigate('fullScreenGalleryView', {
      title: t('user_profile_gallery_screen_title'),
      images: images.flatMap(({ url }) => url ?? []),
      initialIndex,
    });

  // These states apply when there is nothing to show, so photos already stored stay visible during
  // a refresh or after a failed one. The order matters: a retry shows the spinner first, and the
  // empty page appears only after a load without an error.
  if (images.length === 0) {
    if (refreshing) return <Spinner size="large" color="grey-dark" style={styles.content} />;
    if (loadError) return <ListFailure error={loadError} onRetry={onRefresh} />;
    return <EmptyPage {...props} page="photos" />;
  }
  // paddingBottom overrides the bottom half of paddingVertical, so the inset is added to the usual
  // padding: an inset of 34 gives 54.
  return (
    <ScrollArea contentContainerStyle={[styles.content, { paddingBottom: PAGE_PADDING + bottomInset }]}>
      <ImagesGrid
        images={images}
        createThumbnailSource={createThumbnailSourceCreatorFromAccessToken(accessToken ?? undefined)}
        onThumbnailPress={openGallery}
      />
    </ScrollArea>
  );
};

/**
 * Must stand above the styles, which read it as soon as the module loads.
 */
const PAGE_PADDING = 20;

const styles = StyleSheet.create({
  content: { paddingVertical: PAGE_PADDING },
});
