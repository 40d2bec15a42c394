import * as Application from 'expo-application';
import { isDevice } from 'expo-device';
import { Platform } from 'react-native';

import type { Device } from './device';

const getVendorId = async () => {
  const id = await Application.getIosIdForVendorAsync();
  // iOS returns no id between a reboot and the first unlock.
  if (!id) throw new Error('The device has no identifier yet');
  return id;
};

export const device: Device = {
  getVersion: () => Application.nativeApplicationVersion ?? '',
  getUniqueId: async () => (Platform.OS === 'ios' ? getVendorId() : Application.getAndroidId()),
  // The name is fixed because an iPad would report "iPadOS".
  systemName: Platform.OS === 'ios' ? 'iOS' : 'Android',
  isEmulator: async () => !isDevice,
};
