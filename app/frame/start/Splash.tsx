import { useEffect, useLayoutEffect, useState } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';

import { appName, userHasToConfirmMajorityOfAge } from '@/core/edition/appConfig';
import { useSelector } from '@/core/store/useSelector';
import { useStore } from '@/core/store/useStore';
import { nativeColor } from '@/core/theme/currentTheme';
import { waitDelay } from '@/core/time/waitDelay';
import { splashScreen } from '@/platform/splashScreen';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { AgeGate } from '../ageGate/AgeGate';
import type { RootState } from '../rootReducer';
import { endLaunch } from './launch';
import { readLaunchImage } from './launchImage';
import { restoreContent } from './restoreContent';
import { builtInImage, logo, useLaunchImage } from './useLaunchImage';

/** The native splash screen stays until ours can replace it. */
const hideSystemSplash = () => void splashScreen.hide();

/** In milliseconds. The state may be restored within one frame, and nobody would see the image that the server chose. */
const SERVER_IMAGE_TIME = 250;
const letServerImageShow = async () => (await readLaunchImage()) && waitDelay(SERVER_IMAGE_TIME);

/** Shows an image while the app restores its state, and asks for the user's age if need be. */
export const Splash = () => {
  const store = useStore<RootState>();
  const { navigateTo } = useBaseScreen<'splash'>();
  const { acceptMinimumAgeVerification } = useActionCreators();
  const launchImage = useLaunchImage();
  const [initiliazed, setInitiliazed] = useState(false);

  useEffect(() => {
    void Promise.all([restoreContent(), letServerImageShow()]).then(() => {
      // The state may be restored before the image has loaded, and the age question must not wait for that.
      hideSystemSplash();
      setInitiliazed(true);
    });
  }, []);

  const isAgeVerified = useSelector((state: RootState) => state.minimumAgeVerified);
  const showAgeVerificationPopUp = userHasToConfirmMajorityOfAge && !isAgeVerified;
  const isReady = initiliazed && !showAgeVerificationPopUp;
  // A launch that is ready at once goes on without painting this screen, whose image would not have loaded yet.
  useLayoutEffect(() => {
    if (isReady) void endLaunch(store);
  }, [isReady, store]);

  // Such a launch doesn't request the image either. One that is already shown stays until the next screen replaces it.
  const [image, setImage] = useState<typeof launchImage>();
  if (!isReady && image !== launchImage) setImage(launchImage);

  return (
    // The view is transparent until the image is known, so the page's own splash shows through.
    <View style={[styles.splash, image !== undefined && styles.background]}>
      <StatusBar hidden />
      {image && <Image source={image} resizeMode="cover" onLoadEnd={hideSystemSplash} style={styles.image} />}
      {image === builtInImage && (
        <Image source={logo} resizeMode="contain" accessibilityLabel={appName} style={styles.logo} />
      )}
      {initiliazed && showAgeVerificationPopUp && (
        <AgeGate
          onYesPress={acceptMinimumAgeVerification}
          onNoPress={() => void navigateTo('ageConfirmationNotice')}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  splash: { flex: 1 },
  background: { backgroundColor: nativeColor('brand') },
  image: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  /** The logo is anchored to the centre, so it stays above the age question in a window of any shape. */
  logo: {
    position: 'absolute',
    bottom: '50%',
    marginBottom: 100,
    alignSelf: 'center',
    width: 160,
    height: 152,
    maxHeight: '24%',
  },
});
