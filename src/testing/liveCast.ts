import type { LiveCast } from '@/features/live/records';

/** A live of the woman with this id. */
export const liveCastOf = (userId: number, profile: Partial<LiveCast['profile']> = {}): LiveCast => ({
  id: userId,
  uniqueKey: `live ${userId}`,
  startAt: '',
  endAt: '',
  beg: null,
  profile: {
    userId,
    name: `#${userId}`,
    sexEnum: 'female',
    age: userId,
    profAddress: 'Tokyo',
    height: null,
    profJob: null,
    online: true,
    uniqueKey: '',
    yellowcard: false,
    readYellowcard: false,
    profileImage: null,
    userManager: false,
    deletedAt: null,
    blacklistAges: [],
    ...profile,
  },
});
