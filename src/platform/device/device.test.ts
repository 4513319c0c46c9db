/*
 * Checks the description of the phone and its identifiers with mocked Expo modules. The same tests
 * serve both systems: what they expect follows the platform that Jest runs them as.
 */
import { Platform } from 'react-native';

import { device } from './device';

/**
 * Read anew at each call of the mock, so a case can set it after the module has been loaded.
 */
let mockAdvertisingId: string | null;
jest.mock('expo-application', () => ({
  nativeApplicationVersion: '3.2.1',
  getAndroidId: () => 'android-1',
  getIosIdForVendorAsync: async () => 'vendor-1',
}));
// Both model fields are filled, so a mix-up between the two systems would show.
jest.mock('expo-device', () => ({ osVersion: '17.4.1', modelId: 'iPhone16,1', modelName: 'Pixel 9' }));
jest.mock('expo-tracking-transparency', () => ({ getAdvertisingIdAsync: async () => mockAdvertisingId }));

const isIos = Platform.OS === 'ios';

it('describes the phone as the service wants it', async () => {
  expect(device).toMatchObject({
    os: Platform.OS,
    osVersion: 17.4,
    systemVersion: '17.4.1',
    model: isIos ? 'iPhone16,1' : 'Pixel 9',
    appVersion: '3.2.1',
  });
  await expect(device.uniqueId()).resolves.toBe(isIos ? 'vendor-1' : 'android-1');
});

// An id of nothing but zeros and a missing one must both come out empty, in the field of the
// platform at hand.
it.each([
  ['ad-1', 'ad-1'],
  ['00000000-0000-0000-0000-000000000000', ''],
  [null, ''],
])('takes the advertising id %s of a member as "%s"', async (given, id) => {
  mockAdvertisingId = given;
  await expect(device.advertisingIds()).resolves.toEqual(
    isIos
      ? { idfa: id, idfv: 'vendor-1', adid: '', androidId: '' }
      : { idfa: '', idfv: '', adid: id, androidId: 'android-1' },
  );
});
