import { z } from 'zod';

import { record } from '@/api/record';

/** A task that the service sets. Whom it sets it, when and for what reward is the service's own business. */
const MissionRecord = () =>
  z.object({
    icon_image: z.string(),
    title: z.string(),
    subtitle: z.string(),
    /** The target, in the mission's unit. */
    count: z.number(),
    target_type: z.string(),
    unit_type: z.string(),
    reward_type: z.string(),
    reward_count: z.number(),
    /** May be empty: then it's about liking members. */
    link: z.string(),
    sex: z.string(),
    age_certification: z.string(),
    payment_type: z.string(),
    device_type: z.string(),
    age_limit: z.string(),
    use_external_browser: z.boolean(),
    pear_users_permission: z.boolean(),
    disabled_auto_renew: z.boolean(),
    self_certification: z.string(),
    payment_remaining: z.number(),
    ps_store_id: z.number(),
    payment_status_so_far: z.string(),
    registration_inflow_source: z.string(),
    sort_order: z.number(),
    cta_type: z.string(),
    limit_term_from_user_created: z.number().nullable(),
    limit_term_from_start_mission: z.number(),
    repeat_term: z.number(),
  });

/** How far the member is with one mission. The fields are spelt as the service spells them. */
export const UserMissionRecord = record('UserMission', () =>
  z.object({
    /** Of the mission's `count`. */
    value: z.number(),
    update_value_date: z.string(),
    limit_date: z.string(),
    cleared: z.boolean(),
    mission: MissionRecord(),
  }),
);
export type UserMissionRecord = z.infer<ReturnType<typeof UserMissionRecord.schema>>;
export type MissionRecord = UserMissionRecord['mission'];
