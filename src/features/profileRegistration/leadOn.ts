import { visibleDailyPickupModal } from '@/features/register/actions';
import { dispatch } from '@/store/instance';

/** What awaits a member at home once the profile is complete. */
export function leadOn(): void {
  dispatch(visibleDailyPickupModal(true));
}
