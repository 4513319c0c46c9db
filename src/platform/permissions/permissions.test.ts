/*
 * Checks how the packages' answers become the client's statuses, and what asking for the
 * microphone sets off on Android. Each mocked question gives whatever `mockAnswer` holds when it
 * is asked.
 */
import { PermissionsAndroid, Platform } from 'react-native';

import { permissions } from './permissions';

let mockAnswer: object;
const mockAsk = async () => mockAnswer;
jest.mock('expo-camera', () => ({
  Camera: {
    // Jest lifts this mock above the constants, and `permissions` takes hold of the function on
    // import, before `mockAsk` is set. The arrow looks it up only when called.
    getCameraPermissionsAsync: () => mockAsk(),
    requestMicrophonePermissionsAsync: () => mockAsk(),
  },
}));
jest.mock('expo-image-picker', () => ({ getMediaLibraryPermissionsAsync: () => mockAsk() }));
jest.mock('expo-contacts', () => ({ getPermissionsAsync: () => mockAsk() }));
jest.mock('expo-notifications', () => ({ getPermissionsAsync: () => mockAsk() }));
jest.mock('expo-tracking-transparency', () => ({
  isAvailable: () => true,
  getTrackingPermissionsAsync: () => mockAsk(),
}));

const isIos = Platform.OS === 'ios';

it.each([
  ['photos', { granted: true, canAskAgain: true, accessPrivileges: 'all' }, 'granted'],
  ['photos', { granted: true, canAskAgain: true, accessPrivileges: 'limited' }, 'limited'],
  ['camera', { granted: false, canAskAgain: true, status: 'undetermined' }, 'denied'],
  ['contacts', { granted: false, canAskAgain: false, status: 'denied' }, 'blocked'],
  [
    'tracking',
    { granted: false, canAskAgain: true, status: 'undetermined' },
    isIos ? 'denied' : 'unavailable',
  ],
] as const)('%s with %j is told as its status', async (kind, answer, status) => {
  mockAnswer = answer;
  await expect(permissions.check(kind)).resolves.toBe(status);
});

// Version 30 must not ask for headsets and 31 must, so a single call is expected on Android and
// none on iOS. That call is rejected, yet the microphone still counts as granted.
it('asks for headsets with the microphone on Android 12, and goes on whatever the answer', async () => {
  mockAnswer = { granted: true, canAskAgain: true };
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockRejectedValue(new Error('No activity'));
  for (const version of [30, 31]) {
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    await expect(permissions.request('microphone')).resolves.toBe('granted');
  }
  expect(ask.mock.calls).toEqual(isIos ? [] : [['android.permission.BLUETOOTH_CONNECT']]);
});
