import { permissions } from '@/platform/permissions/permissions';
import { dispatch } from '@/store/instance';

import { checkableAppTracking } from './actions';

/** Notes whether the phone's owner can still be asked if apps may track them. */
export async function checkAppTrackable(): Promise<void> {
  const status = await permissions.check('tracking').catch(() => undefined);
  dispatch(checkableAppTracking(status === 'denied' || status === 'unavailable'));
}
