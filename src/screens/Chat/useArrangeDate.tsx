import { use, useState } from 'react';

import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import { AppointmentAlert, mayMakeAppointments } from '@/widgets/AppointmentAlert/AppointmentAlert';

import { RoomContext } from './Room';

/** The way to a date with the partner, or to the plan that it takes. `offer` has to be drawn. */
export function useArrangeDate() {
  const { partner } = use(RoomContext);
  const [isRefused, setRefused] = useState(false);
  return {
    arrange() {
      if (!mayMakeAppointments(myProfileSelector(getState()))) setRefused(true);
      else navigateTo(RouteName.Schedule, { targetUserId: partner.userId });
    },
    offer: <AppointmentAlert showAppointmentAlert={isRefused} setShowAppointmentAlert={setRefused} />,
  };
}
