import { isAxiosError } from 'axios';
import type { UnknownAction } from 'redux';

import { isUnclear, refusalOf, type Failure } from '@/api/envelope';
import { failureOf } from '@/api/http';
import { NotSignedIn } from '@/api/request';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { getState } from '@/store/instance';
import { EverydayFailure } from '@/workflow/everydayFailure';

import { areAlertsTurnedOnSelector } from './selectors';

/** Shown in every language when the service gives no reason. */
export const busyText =
  'ただいまアクセスが集中しております。\n恐れ入りますが、時間をおいて再度アクセスしてください。';

/** Nobody can tell yet whether a change was made: the member has to look `where` it would show, or to wait. */
export class Unsure extends EverydayFailure {
  constructor(readonly where?: string) {
    super('Nobody knows whether it worked');
  }
}

/** Whether a change that failed may be made all the same, be it later than anybody looked: what shows it is fetched again. */
export const mayBeMade = (error: unknown): boolean => error instanceof Unsure || isUnclear(error);

/** What a member reads about a failed call: the service's own words where it has any. */
export function failureText(error: unknown, otherwise = t('common.crash.Message')): string {
  if (error instanceof Unsure) {
    return error.where ? t('unsure.Message', { where: error.where }) : t('unsure.Wait');
  }
  const { status, errorMessage } = failureOf(error);
  if (errorMessage) return errorMessage;
  return isAxiosError(error) && status === undefined ? t('netInfo.OfflineDescription') : otherwise;
}

/** The general alerts know only replies with an error status; some calls and some screens turn them off. */
export function isTold(error: unknown): boolean {
  const { status, isQuiet } = failureOf(error);
  return status !== undefined && !isQuiet && areAlertsTurnedOnSelector(getState());
}

/** Tells what went wrong where they stay silent; `withoutReason` where the service gives no reason. */
export function tellFailure(error: unknown, withoutReason?: string): void {
  if (isTold(error) || error instanceof NotSignedIn) return;
  showAlert(undefined, failureText(error, withoutReason));
}

/**
 * For a worker's `failed`: the member hears of it, and then the store, if it has to know; also whether nobody can tell what
 * became of the change.
 */
export const told =
  <Handled, A extends UnknownAction>(
    failure?: (refusal: Failure | undefined, handled: Handled, isUnclear: boolean) => A,
  ) =>
  (error: unknown, handled: Handled): A | undefined => {
    tellFailure(error);
    return failure?.(refusalOf(error), handled, error instanceof Unsure);
  };
