import { isAxiosError } from 'axios';

import { failureOf } from '@/api/http';
import { NotSignedIn } from '@/api/request';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

/** Shown in every language when the service gives no reason. */
export const busyText =
  'ただいまアクセスが集中しております。\n恐れ入りますが、時間をおいて再度アクセスしてください。';

/** What a member reads about a failed call: the service's own words where it has any. */
export function failureText(error: unknown, otherwise = t('common.crash.Message')): string {
  const { status, errorMessage } = failureOf(error);
  if (errorMessage) return errorMessage;
  return isAxiosError(error) && status === undefined ? t('netInfo.OfflineDescription') : otherwise;
}

/**
 * Tells what went wrong where the general alerts stay silent: they know only replies with an error status.
 * `withoutReason` is what to say when the service gives no reason.
 */
export function tellFailure(error: unknown, withoutReason?: string): void {
  const { status, errorMessage } = failureOf(error);
  if (status !== undefined || error instanceof NotSignedIn) return;
  showAlert(undefined, errorMessage || withoutReason || failureText(error));
}
