import { Platform } from 'react-native';

import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { AlertButton } from '@/platform/alert/contract';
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

/** The end of an alert about a refusal. No page can open its browser's settings, so there it only names them. */
export const wayToSettings = (message: string, later: string, settings: string): [string, AlertButton[]] =>
  Platform.OS === 'web'
    ? [text('InBrowser'), [{ text: t('common.OK') }]]
    : [
        message,
        [
          { text: later, style: 'cancel' },
          { text: settings, onPress: () => void permissions.openSettings() },
        ],
      ];

/**
 * Asks for what a call needs, before it is placed or answered. After a refusal the member learns where to change it,
 * and the caller does nothing more.
 */
export async function checkCallsPermissions(callType: 'voice' | 'video'): Promise<boolean> {
  if (await mayUseDevices(callType)) return true;
  showAlert(text('Title'), ...wayToSettings(text('Message'), text('Later'), text('Settings')));
  return false;
}
