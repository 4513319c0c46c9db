import { Platform } from 'react-native';

import { permissions } from './permissions';

let mockAnswer: object;
const mockAsk = async () => mockAnswer;
jest.mock('expo-camera', () => ({ Camera: { getCameraPermissionsAsync: () => mockAsk() } }));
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
