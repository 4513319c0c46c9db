import { isAxiosError } from 'axios';

import { failureOf } from '@/api/http';
import { NotSignedIn } from '@/api/request';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { getState } from '@/store/instance';

import { areAlertsTurnedOnSelector } from './selectors';

/** Shown in every language when the service gives no reason. */
export const busyText =
  'ただいまアクセスが集中しております。\n恐れ入りますが、時間をおいて再度アクセスしてください。';

/** What a member reads about a failed call: the service's own words where it has any. */
export function failureText(error: unknown, otherwise = t('common.crash.Message')): string {
  const { status, errorMessage } = failureOf(error);
  if (errorMessage) return errorMessage;
  return isAxiosError(error) && status === undefined ? t('netInfo.OfflineDescription') : otherwise;
}

/** The general alerts know only replies with an error status, and some screens turn them off. */
export const isTold = (error: unknown): boolean =>
  areAlertsTurnedOnSelector(getState()) && failureOf(error).status !== undefined;

/** Tells what went wrong where they stay silent; `withoutReason` where the service gives no reason. */
export function tellFailure(error: unknown, withoutReason?: string): void {
  if (isTold(error) || error instanceof NotSignedIn) return;
  showAlert(undefined, failureOf(error).errorMessage || withoutReason || failureText(error));
}
