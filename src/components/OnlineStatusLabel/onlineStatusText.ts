import dayjs from 'dayjs';

import { t } from '@/localization/translate';

export interface OnlineStatus {
  isOnline?: boolean;
  /** Hides whether and when the member was there. */
  isPrivate?: boolean;
  /** The last sign-in, in ISO 8601. */
  currentSignInAt?: string | null;
  /** Whether the viewer may know how long ago that was. */
  showDetailInfo?: boolean;
}

const hour = 60 * 60 * 1000;

const steps = [
  [24 * hour, 'Within24hours'],
  [3 * 24 * hour, 'Within3days'],
  [7 * 24 * hour, 'Within1week'],
] as const;

const text = (name: string) => t(`profileDetail.onlineStatus.${name}`);

export function convertedOfflineDetailLabel(signInAt: string | null | undefined): string {
  const elapsed = Date.now() - dayjs(signInAt).valueOf();
  return text(steps.find(([bound]) => elapsed < bound)?.[1] ?? 'Offline');
}

export function getOnlineStatusText(status: OnlineStatus): string {
  if (status.isPrivate) return text('Private');
  if (status.isOnline) return text('Online');
  return status.showDetailInfo ? convertedOfflineDetailLabel(status.currentSignInAt) : text('Offline');
}
