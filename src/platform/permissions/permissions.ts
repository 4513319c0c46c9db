/*
 * Checks and asks for the system's permissions, and turns the different packages' answers into one
 * set of statuses. A kind leads through `questions` to its package, and the answer goes through
 * `toStatus`. Kinds that the system doesn't have are settled before any package is asked.
 */
import { Camera } from 'expo-camera';
import * as Contacts from 'expo-contacts';
import * as ImagePicker from 'expo-image-picker';
import * as Notifications from 'expo-notifications';
import * as Tracking from 'expo-tracking-transparency';
import { Linking, PermissionsAndroid, Platform } from 'react-native';

import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { PermissionKind, Permissions, PermissionStatus } from './contract';

/**
 * What `toStatus` needs of the packages' answers, so that one function can serve all the kinds.
 */
interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: 'all' | 'limited' | 'none';
}

/** Android 12 asks for headsets apart. Whoever refuses is heard by the phone's own microphone. */
async function askForMicrophone(): Promise<Answer> {
  const answer = await Camera.requestMicrophonePermissionsAsync();
  if (answer.granted && Platform.OS === 'android' && Platform.Version >= 31) {
    // Awaited so that the two questions come one after the other. Its outcome is dropped: neither
    // a refusal nor an error changes the microphone's answer.
    await PermissionsAndroid.request('android.permission.BLUETOOTH_CONNECT').catch(() => undefined);
  }
  return answer;
}

/**
 * The record's type demands both functions for each kind, so a new kind won't compile until it is
 * entered here.
 */
const questions: Record<PermissionKind, { check: () => Promise<Answer>; request: () => Promise<Answer> }> = {
  camera: { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  microphone: { check: Camera.getMicrophonePermissionsAsync, request: askForMicrophone },
  photos: {
    check: () => ImagePicker.getMediaLibraryPermissionsAsync(),
    request: () => ImagePicker.requestMediaLibraryPermissionsAsync(),
  },
  notifications: {
    check: () => Notifications.getPermissionsAsync(),
    request: () => Notifications.requestPermissionsAsync(),
  },
  tracking: {
    check: Tracking.getTrackingPermissionsAsync,
    request: Tracking.requestTrackingPermissionsAsync,
  },
  contacts: { check: Contacts.getPermissionsAsync, request: Contacts.requestPermissionsAsync },
};

function toStatus({ granted, canAskAgain, accessPrivileges }: Answer): PermissionStatus {
  // A partial yes comes with `granted: true` as well, so it has to be told apart here. Without a
  // yes, `canAskAgain` decides between "denied" and "blocked".
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** Only newer iOS asks members whether they may be followed across apps. */
const isMissing = (kind: PermissionKind) =>
  kind === 'tracking' && (Platform.OS !== 'ios' || !Tracking.isAvailable());

export const permissions: Permissions = {
  check: async (kind) => (isMissing(kind) ? 'unavailable' : toStatus(await questions[kind].check())),
  // Asking may bring up a dialog of the system, hence `duringSystemSheet`; `check` does without.
  request: async (kind) =>
    isMissing(kind) ? 'unavailable' : toStatus(await duringSystemSheet(questions[kind].request)),
  openSettings: () => Linking.openSettings(),
};
