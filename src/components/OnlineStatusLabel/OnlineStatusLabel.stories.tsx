/*
 * Shows the label in its various states. The sign-in times are reckoned back from now, so they
 * don't age: 0, 2, 5 and 30 days ago fall within 24 hours, three days, a week and beyond.
 */
import dayjs from 'dayjs';

import type { Stories } from '@/catalogue/stories';

import { OnlineStatusLabel } from './OnlineStatusLabel';

const daysAgo = (days: number) => dayjs().subtract(days, 'day').toISOString();

export const stories: Stories = {
  Online: () => <OnlineStatusLabel isOnline />,
  Private: () => <OnlineStatusLabel isPrivate />,
  Today: () => <OnlineStatusLabel showDetailInfo currentSignInAt={daysAgo(0)} />,
  'Two days ago': () => <OnlineStatusLabel showDetailInfo currentSignInAt={daysAgo(2)} />,
  'Five days ago': () => <OnlineStatusLabel showDetailInfo currentSignInAt={daysAgo(5)} />,
  'Long ago': () => <OnlineStatusLabel showDetailInfo currentSignInAt={daysAgo(30)} />,
};
