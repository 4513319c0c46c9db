/*
 * Answers for the browser's permissions in the client's statuses. `request` begins with `check`
 * and goes on to ask only where the answer is still open. Camera and microphone are asked for by
 * opening them for a moment.
 */
import type { PermissionKind, Permissions, PermissionStatus } from './contract';

const statuses: Record<PermissionState | NotificationPermission, PermissionStatus> = {
  granted: 'granted',
  denied: 'blocked',
  prompt: 'denied',
  default: 'denied',
};

async function check(kind: PermissionKind): Promise<PermissionStatus> {
  if (kind === 'photos') return 'granted'; // The member picks files one by one.
  if (kind === 'notifications') {
    return 'Notification' in window ? statuses[Notification.permission] : 'unavailable';
  }
  if (kind !== 'camera' && kind !== 'microphone') return 'unavailable';
  // Browsers leave this out on pages that weren't loaded securely.
  if (!navigator.mediaDevices) return 'unavailable';
  try {
    return statuses[(await navigator.permissions.query({ name: kind })).state];
  } catch {
    return 'denied'; // This browser answers only when it is asked for the thing itself.
  }
}

async function request(kind: PermissionKind): Promise<PermissionStatus> {
  const now = await check(kind);
  // A yes needs no question, and after a "blocked" asking again would change nothing.
  if (now !== 'denied') return now;
  if (kind === 'notifications') return statuses[await Notification.requestPermission()];
  try {
    const stream = await navigator.mediaDevices.getUserMedia({
      video: kind === 'camera',
      audio: kind === 'microphone',
    });
    // Only the answer was wanted; running tracks would keep the device in use.
    stream.getTracks().forEach((track) => track.stop());
    return 'granted';
  } catch (error) {
    // After a refusal the status may have become "blocked", so it is looked up anew.
    return error instanceof DOMException && error.name === 'NotFoundError' ? 'unavailable' : check(kind);
  }
}

export const permissions: Permissions = {
  check,
  request,
  /** A page can't open the browser's settings. */
  openSettings: async () => undefined,
};
