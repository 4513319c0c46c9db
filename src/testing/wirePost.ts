/** For tests: a post as the service sends it. */
export const wirePost = (fields: Record<string, unknown> = {}, profile: Record<string, unknown> = {}) => ({
  id: 1,
  created_at: '2026-12-30T09:00:00.000+09:00',
  target_date: '2026-12-31',
  time_slot: 3,
  body: 'A walk by the sea?',
  man_count: 1,
  woman_count: 2,
  date_plan: { id: 2, name: 'Walk' },
  date_budget: { id: 3, name: 'Up to 3,000' },
  approvable_status: 'accepted',
  meet_up_places: [
    { id: 13, name: 'Tokyo' },
    { id: 14, name: 'Kanagawa' },
  ],
  ...fields,
  profile: {
    user_id: 10,
    name: 'Aoi',
    sex_enum: 'female',
    age: 28,
    prof_address: 'Tokyo',
    yellowcard: false,
    profile_image: null,
    tweet: { was_accepted: null },
    ...profile,
  },
});
