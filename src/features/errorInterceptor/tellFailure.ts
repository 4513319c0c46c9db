import { isAxiosError } from 'axios';

import { failureOf } from '@/api/http';
import { wire } from '@/api/profileRecords';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

/**
 * Tells what went wrong where the general alerts stay silent: they know only replies with an error status.
 * Takes the error, or the reply that wasn't the hoped-for one, and what to say when the service gives no reason.
 */
export function tellFailure(cause: unknown, withoutReason?: string): void {
  if (failureOf(cause).status !== undefined) return;
  if (isAxiosError(cause)) {
    showAlert(undefined, withoutReason ?? t('netInfo.OfflineDescription'));
    return;
  }
  const { message } = wire(wire(cause).data);
  const reason = typeof message === 'string' && message ? message : withoutReason;
  showAlert(undefined, reason ?? t('common.crash.Message'));
}
