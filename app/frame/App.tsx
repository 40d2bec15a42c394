/*
 * Waits for the first route, then renders the navigator with the banners, loaders, popups and
 * drawers that lie over it. A single selector reads what decides which overlays show, and their
 * close handlers dispatch actions that change the same store. The effects tie longer-lived work to
 * the mounted app: push notifications, the rest of the launch, the check-out watcher and a delayed
 * preload. Where an effect starts something that lasts, its cleanup ends it.
 */
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { useSelector } from '@/core/store/useSelector';
import { useStore } from '@/core/store/useStore';
import { AutoCheckOutWatcher } from '@/item_detail/checkIn/AutoCheckOutWatcher';
import { useTranslation } from '@/localisation/useTranslation';
import { PushNotificationsService } from '@/notifications/push/PushNotificationsService';
import { setDocumentLanguage } from '@/platform/documentLanguage';
import { laterChunk } from '@/screen/laterComponent';
import { NavigationService } from '@/screen/navigation/NavigationService';
import { useActionCreators } from '@/screen/useActionCreators';
import { preloadGlyph } from '@/ui/icons/Glyph';
import { icons } from '@/ui/icons/icons';
import { FocusScope } from '@/ui/layout/FocusScope';
import { ErrorBoundary } from '@/ui/loading/ErrorBoundary';

import { RootNavigator } from './navigation/RootNavigator';
import { getLoaderTextKey } from './overlays/getLoaderTextKey';
import { InfoBanner } from './overlays/InfoBanner';
import { LaterOverlay } from './overlays/LaterOverlay';
import { LoadingOverlay } from './overlays/LoadingOverlay';
import { PronosticsDrawers } from './overlays/PronosticsDrawers';
import { ThemedStatusBar } from './overlays/ThemedStatusBar';
import type { RootState } from './rootReducer';
import { chooseFirstRoute } from './start/chooseFirstRoute';
import { continueLaunch } from './start/launch';

/** In milliseconds: long enough for the first screen to render, and shorter than the user's first press. */
const LATER_CHUNK_DELAY = 500;

/** With its icons a screen can also be used when the network has gone by the time it is first opened. */
const loadAhead = () => {
  // Neither the chunk nor the icons are awaited, so nothing on screen depends on when they arrive.
  void laterChunk.load();
  Object.values(icons).forEach(preloadGlyph);
};

/**
 * The element is created once, so React meets the same reference each time App renders and skips
 * the navigator. A new loader text or banner therefore does not render every route again.
 */
const navigator = <RootNavigator />;

/**
 * Holds everything that stays on screen across routes. Later children render on top. It suspends outside any boundary,
 * so nothing renders before the session is restored.
 */
export const App = () => {
  use(chooseFirstRoute());
  const store = useStore<RootState>();
  const { t, locale } = useTranslation();
  const { closeMenuDrawer, closeFanWallReportDrawer, hideCheckOutPopup, cancelSocialLogin } =
    useActionCreators();
  // The selector builds a new object on each run. Without shallowEqual every store change would
  // count as a difference and render App again; with it, only a change in one of the six values
  // does.
  const { infoMessage, menuDrawerEntries, report, checkOutPopup, loaderTextKey, isSigningIn } = useSelector(
    (state: RootState) => ({
      infoMessage: state.infoMessage,
      menuDrawerEntries: state.menuDrawerEntries,
      report: state.reportDrawerReducer.info,
      checkOutPopup: state.checkOutPopup,
      loaderTextKey: getLoaderTextKey(state),
      isSigningIn: state.facebookLoginRequest.sending || state.socialLoginRequest.sending,
    }),
    shallowEqual,
  );

  useEffect(() => {
    const pushService = PushNotificationsService.initiSharedInstance(store);
    return () => pushService.stop();
  }, [store]);

  // React takes what an effect returns for its cleanup function, so void drops the result of the
  // call.
  useEffect(() => void continueLaunch(store), [store]);

  useEffect(() => {
    const watcher = AutoCheckOutWatcher.default(store, store.dispatch).start();
    return () => void watcher.stop();
  }, [store]);

  useEffect(() => {
    // Clearing the timer matters when App unmounts within the half second, since the preload would
    // otherwise still start.
    const timer = setTimeout(loadAhead, LATER_CHUNK_DELAY);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => setDocumentLanguage(locale), [locale]);

  // While there is a loader text, the focus scope around the navigator is inactive. Back gets a
  // handler only while account changes are being saved, and cancel only while a Facebook or social
  // login request is sending.
  return (
    <View style={styles.app}>
      <FocusScope isActive={!loaderTextKey} style={styles.app}>
        {navigator}
      </FocusScope>
      {infoMessage && (
        <ErrorBoundary name="TopBanner">
          <InfoBanner message={infoMessage} />
        </ErrorBoundary>
      )}
      <ThemedStatusBar />
      {loaderTextKey && (
        <ErrorBoundary name="LoadingOverlay">
          <LoadingOverlay
            text={t(loaderTextKey)}
            onBackPress={
              loaderTextKey === 'edit_account_saving_changes_text' ? NavigationService.goBack : undefined
            }
            onCancel={isSigningIn ? cancelSocialLogin : undefined}
          />
        </ErrorBoundary>
      )}
      {checkOutPopup.show && (
        <LaterOverlay
          name="CheckOutPopup"
          messageKey={checkOutPopup.messageKey}
          onClose={hideCheckOutPopup}
        />
      )}
      <PronosticsDrawers />
      {menuDrawerEntries && (
        <LaterOverlay name="MenuDrawer" entries={menuDrawerEntries} onClose={closeMenuDrawer} />
      )}
      {report && <LaterOverlay name="ReportDrawer" info={report} onClose={closeFanWallReportDrawer} />}
    </View>
  );
};

const styles = StyleSheet.create({ app: { flex: 1 } });
