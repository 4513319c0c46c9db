import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { withStore } from '@/catalogue/withStore';
import { fetchScheduleSucceeded } from '@/features/schedule/actions';
import type { ScheduleRecord } from '@/features/schedule/records';

import { Choose } from './Choose';
import { Detail } from './Detail';
import { Post } from './Post';

const now = dayjs('2026-12-21 14:05');
const clock = () => now;

const offer: ScheduleRecord = {
  id: 1,
  status: 'offer',
  offerUserId: 1,
  offeredUserId: 2,
  roomId: '1+2',
  cancelOfferUserId: null,
  targetDates: [-2, 22, 53].map((hours, id) => ({ id, dateTime: now.add(hours, 'hour'), selected: false })),
};
const agreed = {
  ...offer,
  targetDates: offer.targetDates.map((date) => ({ ...date, selected: date.id === 2 })),
};

const body = (children: ReactNode, schedule?: ScheduleRecord) =>
  withStore(<View style={{ height: 560 }}>{children}</View>, fetchScheduleSucceeded(schedule));

export const stories: Stories = {
  'A new offer': body(<Post clock={clock} />),
  'The own offer': body(<Post clock={clock} />, offer),
  'An offer to answer': body(<Choose clock={clock} />, offer),
  Agreed: body(<Detail />, agreed),
  'To be called off by the member': body(<Detail isRequestCancel />, agreed),
  'To be called off by the other one': body(<Detail isRequestedCancel />, agreed),
  Over: body(<Detail isInvalidSchedule />, offer),
};
