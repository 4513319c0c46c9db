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

/** Who goes live, as the service sends her. */
export const casterSent = (userId: number) => ({
  user_id: userId,
  name: 'Aoi',
  sex_enum: 'female',
  age: 27,
  prof_address: null,
  height: null,
  prof_job: null,
  online: true,
  unique_key: 'key',
  yellowcard: false,
  read_yellowcard: false,
  profile_image: null,
  user_manager: false,
  deleted_at: null,
});
