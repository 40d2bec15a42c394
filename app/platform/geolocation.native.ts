import * as Location from 'expo-location';
import { Platform } from 'react-native';

import { appState } from './appState';
import { withDemoPosition } from './demoPosition';
import type { Geolocation, PositionOptions } from './geolocation';
import { PositionError, PositionErrorCode } from './PositionError';
import { withTimeLimit } from './withTimeLimit';

const isAndroid = Platform.OS === 'android';

const toNativeOptions = async ({ enableHighAccuracy }: PositionOptions) => {
  const { networkAvailable } = await Location.getProviderStatusAsync();
  // Network location may be disabled on Android, and then only GPS can provide a position.
  const needsGPS = enableHighAccuracy || networkAvailable === false;
  return {
    accuracy: needsGPS ? Location.Accuracy.High : Location.Accuracy.Balanced,
    // Otherwise Android would ask to enable network location on every request.
    mayShowUserSettingsDialog: false,
  };
};

/**
 * Prompts only when the user has never been asked, so a denial isn't followed by a prompt on every request. Resolves to
 * the fields that the permission adds to a position.
 */
const ensurePermission = async () => {
  const known = await Location.getForegroundPermissionsAsync();
  const { granted, android } =
    known.status === Location.PermissionStatus.UNDETERMINED
      ? await Location.requestForegroundPermissionsAsync()
      : known;
  if (!granted) throw new PositionError(PositionErrorCode.permissionDenied, 'The permission was refused');
  return android?.accuracy === 'coarse' ? { isApproximate: true } : {};
};

const toPositionError = (error: unknown) =>
  error instanceof PositionError
    ? error
    : new PositionError(
        PositionErrorCode.positionUnavailable,
        error instanceof Error ? error.message : String(error),
      );

const deviceGeolocation: Geolocation = {
  requestPermission: async () => !isAndroid || (await Location.requestForegroundPermissionsAsync()).granted,

  async checkServicesEnabled({ showDialog = false } = {}) {
    if (!isAndroid || (await Location.hasServicesEnabledAsync())) return true;
    if (!showDialog) return false;
    return Location.enableNetworkProviderAsync().then(
      () => true,
      () => false,
    );
  },

  async getCurrentPosition(options = {}) {
    try {
      const precision = await ensurePermission();
      return { ...(await Location.getCurrentPositionAsync(await toNativeOptions(options))), ...precision };
    } catch (error) {
      throw toPositionError(error);
    }
  },

  watchPosition(options, onPosition, onError) {
    let isStopped = false;
    const fail = (error: unknown) => {
      if (!isStopped) onError?.(toPositionError(error));
    };
    const watch = async () => {
      const precision = await ensurePermission();
      const nativeOptions = await toNativeOptions(options);
      if (isStopped) return undefined;
      return Location.watchPositionAsync(
        { ...nativeOptions, distanceInterval: options.distanceFilter },
        (position) => {
          if (!isStopped) onPosition({ ...position, ...precision });
        },
        fail,
      );
    };
    const watching = watch();
    watching.catch(fail);
    return () => {
      isStopped = true;
      watching.then(
        (subscription) => subscription?.remove(),
        () => undefined,
      );
    };
  },

  /** The permission changes in the system's settings, from which the person returns to the app. */
  onAvailabilityChange: (listener) => appState.subscribe((status) => status === 'active' && listener()),
};

export const geolocation = withDemoPosition(withTimeLimit(deviceGeolocation));
