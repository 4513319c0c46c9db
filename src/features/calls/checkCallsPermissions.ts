import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { PermissionKind } from '@/platform/permissions/contract';
import { permissions } from '@/platform/permissions/permissions';

/** A browser without the device, or without a safe page, sends a drawn picture and silence in its place. */
async function mayUse(kind: PermissionKind): Promise<boolean> {
  const status = await permissions.request(kind).catch(() => undefined);
  return status === 'granted' || status === 'unavailable';
}

const text = (key: string) => t(`calls.permissionsAlert.${key}`);

/** What it takes to be heard, and seen; whatever the first answer, both questions are asked. */
export async function mayUseDevices(kind: 'voice' | 'video'): Promise<boolean> {
  const hasCamera = kind === 'voice' || (await mayUse('camera'));
  const hasMicrophone = await mayUse('microphone');
  return hasCamera && hasMicrophone;
}

/**
 * Asks for what a call needs, before it is placed or answered. After a refusal the member learns where to change it,
 * and the caller does nothing more.
 */
export async function checkCallsPermissions(callType: 'voice' | 'video'): Promise<boolean> {
  if (await mayUseDevices(callType)) return true;
  showAlert(text('Title'), text('Message'), [
    { text: text('Later'), style: 'cancel' },
    { text: text('Settings'), onPress: () => void permissions.openSettings() },
  ]);
  return false;
}
