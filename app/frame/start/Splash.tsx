import { useEffect, useState } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { userHasToConfirmMajorityOfAge } from '@/core/edition/appConfig';
import { nativeColor } from '@/core/theme/currentTheme';
import { splashScreen } from '@/platform/splashScreen';
import { useActionCreators } from '@/screen/connectScreen';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { AgeGate } from '../ageGate/AgeGate';
import type { AppStore } from '../createAppStore';
import type { RootState } from '../rootReducer';
import { enterApp, listenToLinks } from './enterApp';
import { connectToServer, restoreFromDevice } from './startUp';
import { builtInPicture, logo, useLaunchPicture } from './useLaunchPicture';

/** The system's own picture stays until there is something in its place. */
const hideSystemSplash = () => void splashScreen.hide();

/** The first screen of every start: a picture, behind which the app gets ready. */
export const Splash = () => {
  const store = useStore() as AppStore;
  const { navigateTo } = useBaseScreen<'splash'>();
  const { acceptMinimumAgeVerification } = useActionCreators();
  const picture = useLaunchPicture();
  const [initiliazed, setInitiliazed] = useState(false);

  useEffect(() => {
    listenToLinks(store);
    void connectToServer(store);
    void restoreFromDevice(store).then(() => {
      // A start that is quicker than the picture needs none, and the question for the age can't wait for it.
      hideSystemSplash();
      setInitiliazed(true);
    });
  }, [store]);

  const isAgeVerified = useSelector((state: RootState) => state.minimumAgeVerified);
  const showAgeVerificationPopUp = userHasToConfirmMajorityOfAge && !isAgeVerified;
  const isReady = initiliazed && !showAgeVerificationPopUp;
  useEffect(() => {
    if (isReady) void enterApp(store);
  }, [isReady, store]);

  return (
    // Without a picture, what stood there before the app still shows.
    <View style={[styles.splash, picture !== undefined && styles.background]}>
      <StatusBar hidden />
      {picture && (
        <Image source={picture} resizeMode="cover" onLoadEnd={hideSystemSplash} style={styles.picture} />
      )}
      {picture === builtInPicture && (
        <Image source={logo} resizeMode="contain" accessibilityLabel="Ulvara" style={styles.logo} />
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
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  /** Above the question for the age, which stands in the middle of a window of any shape. */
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
