/*
 * Describes the phone to the rest of the client by way of Expo's modules. Versions and model are
 * read once, when the module loads; identifiers are asked for at each call, and the platform
 * decides which of them are filled.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getAdvertisingIdAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import type { Device as DeviceContract } from './contract';

const isIos = Platform.OS === 'ios';
const systemVersion = Device.osVersion ?? '';

/** A phone whose owner said no answers with zeros, or not at all. */
async function advertisingId(): Promise<string> {
  const id = await getAdvertisingIdAsync().catch(() => null);
  // Any character but a zero or a hyphen makes the id count: "ad-1" passes, zeros in groups don't.
  return id && /[^0-]/.test(id) ? id : '';
}

const vendorId = async () => (await Application.getIosIdForVendorAsync().catch(() => null)) ?? '';

/**
 * parseFloat stops at the second dot, so "17.4.1" gives 17.4; a version without a number gives
 * NaN, which becomes 0.
 */
export const device: DeviceContract = {
  os: isIos ? 'ios' : 'android',
  platformType: isIos ? 'ios' : 'android',
  osVersion: parseFloat(systemVersion) || 0,
  systemVersion,
  model: (isIos ? Device.modelId : Device.modelName) ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  uniqueId: async () => (isIos ? vendorId() : Application.getAndroidId()),
  async advertisingIds() {
    return isIos
      ? { idfa: await advertisingId(), idfv: await vendorId(), adid: '', androidId: '' }
      : { idfa: '', idfv: '', adid: await advertisingId(), androidId: Application.getAndroidId() };
  },
};
