import { isAxiosError } from 'axios';

import { failureOf } from '@/api/http';
import { wire } from '@/api/record';
import { NotSignedIn } from '@/api/request';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

/**
 * Tells what went wrong where the general alerts stay silent: they know only replies with an error status.
 * Takes the error, or the reply that wasn't the hoped-for one, and what to say when the service gives no reason.
 */
export function tellFailure(cause: unknown, withoutReason?: string): void {
  const { status, errorMessage } = failureOf(cause);
  if (status !== undefined || cause instanceof NotSignedIn) return;
  if (isAxiosError(cause)) {
    showAlert(undefined, withoutReason ?? t('netInfo.OfflineDescription'));
    return;
  }
  const message = errorMessage || wire(wire(cause).data).message;
  const reason = typeof message === 'string' && message ? message : withoutReason;
  showAlert(undefined, reason ?? t('common.crash.Message'));
}
