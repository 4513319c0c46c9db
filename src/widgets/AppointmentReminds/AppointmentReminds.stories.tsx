/*
 * Shows the reminder card by itself, without the modal or its store state, once with the least and
 * once with all it can tell.
 */
import type { Stories } from '@/catalogue/stories';

import { Reminders } from './AppointmentRemindsModal';

const ignore = () => undefined;
/**
 * Each flag adds one line of news.
 */
const everything = {
  cancelOffer: true,
  withdrawalOffer: true,
  hasOffer: true,
  offerConfirmed: true,
  offerRejected: true,
  cancelConfirmed: true,
};

export const stories: Stories = {
  'Dates only': () => <Reminders reminds={{ todayAppointmentCount: 1 }} onOpenList={ignore} />,
  // The count of 12 shows the badge with two digits.
  Everything: () => (
    <Reminders
      reminds={{ todayAppointmentCount: 1, tomorrowAppointmentCount: 12, ...everything }}
      onOpenList={ignore}
    />
  ),
};
