import { failureOf } from '@/api/http';
import { wire } from '@/api/profileRecords';
import { busyText } from '@/features/errorInterceptor/saga';
import { showAlert } from '@/platform/alert/alert';

// The general alert tells of replies with an error status. These two tell of what it keeps silent about,
// so that no member stays on a step without knowing why.

/** A refusal that came with the status of a success. */
export function tellRefusal(body: unknown): void {
  const { message } = wire(body);
  showAlert(undefined, typeof message === 'string' && message ? message : busyText);
}

/** No answer at all. */
export function tellSilence(error: unknown): void {
  if (failureOf(error).status === undefined) showAlert(undefined, busyText);
}
