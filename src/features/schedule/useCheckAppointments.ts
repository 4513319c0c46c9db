import { useEffect } from 'react';

import { isLoggedInSelector } from '@/features/login/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { setIsVisibleAppointmentRemindsModal } from './actions';
import { appointRemindsSelector } from './selectors';

/** Opens the reminders each time that the service has some, as soon as the member is signed in. */
export function useCheckAppointments(): void {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(isLoggedInSelector);
  const reminds = useAppSelector(appointRemindsSelector);
  useEffect(() => {
    if (isLoggedIn && reminds && Object.keys(reminds).length > 0) {
      dispatch(setIsVisibleAppointmentRemindsModal(true));
    }
  }, [dispatch, isLoggedIn, reminds]);
}
