/** Offers to meet right now, for tests: as the service sends them, and as the client holds them. */
import type { InstantDate } from '@/features/meetUp/instantDates/records';
import { parseInstantDate } from '@/features/meetUp/offers/api';

const choice = (name: string) => ({ id: 1, name });

/** By member 10 for offer 1, 20 for offer 2 and so on; it ends ten minutes from now. */
export const wireInstantDate = (id: number) => ({
  id,
  end_at: new Date(Date.now() + 600_000).toISOString(),
  date_area: choice('渋谷'),
  date_plan: choice('ごはん'),
  date_budget: choice('〜3,000円'),
  hide_matched: false,
  man_count: 1,
  woman_count: 2,
  prefecture_id: 13,
  profile: {
    user_id: id * 10,
    name: `Ren ${id}`,
    sex_enum: 'male',
    online: true,
    age: 33,
    prof_address: '東京都',
    height: null,
    prof_job: null,
    profile_image: null,
  },
});

export const instantDate = (id: number, changes: Partial<InstantDate> = {}): InstantDate => ({
  ...parseInstantDate({ instant_date: wireInstantDate(id) })!,
  ...changes,
});
