/*
 * Answers with the member's missions: each fixed task is measured against the member's current
 * state and turned into a row for clients. Nothing is stored and no points are credited here;
 * reward_count only states them. Since value and cleared are worked out anew at each request, they
 * can fall again, for example when a picture is removed. The list is empty unless the missions
 * switch is on or the member counts as new.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import type { Language } from '../../core/texts.ts';
import { badgePath } from '../../pages/badges.ts';
import { isNew } from '../../records/listedMember.ts';

/**
 * Pairs the wording of a task with the function that measures it. count is both the goal and the
 * cap, so progress may return more than count.
 */
interface Task {
  icon: string;
  color: string;
  title: Record<Language, string>;
  subtitle: Record<Language, string>;
  /** How far the member is, of how much. */
  progress: (request: MemberRequest) => number;
  count: number;
  points: number;
  /** '' leads to the members whom one can like. */
  link: string;
  cta: 'challenge' | 'show_detail';
}

/**
 * The order matters: sort_order is the index plus 1, so inserting or moving an entry renumbers
 * those after it.
 */
const tasks: Task[] = [
  {
    icon: 'heart',
    color: '#cf3377',
    title: { en: 'Like 10 members', ja: '10人に「いいね！」しよう', id: 'Sukai 10 anggota' },
    subtitle: { en: 'The first step is yours', ja: 'まずは気になる人に', id: 'Mulai dari yang menarik' },
    progress: ({ me, world }) => world.bonds.likesFrom(me.id).length,
    count: 10,
    points: 5,
    link: '',
    cta: 'challenge',
  },
  {
    icon: 'camera',
    color: '#7a3bd0',
    title: { en: 'Show 4 photos', ja: '写真を4枚登録しよう', id: 'Pasang 4 foto' },
    subtitle: {
      en: 'More photos, more likes',
      ja: '写真が多いほど好印象',
      id: 'Lebih banyak foto, lebih disukai',
    },
    // Only pictures in the role 'normal' move this value; those in another role don't count
    // towards the 4.
    progress: ({ me }) => me.pictures.filter(({ role }) => role === 'normal').length,
    count: 4,
    points: 10,
    link: 'quorel://userprofile-edit',
    cta: 'challenge',
  },
  {
    icon: 'badge-check',
    color: '#2f66c8',
    title: { en: 'Prove your age', ja: '年齢確認をしよう', id: 'Verifikasi usia' },
    subtitle: {
      en: 'So that you can write',
      ja: 'メッセージを送れるようになります',
      id: 'Agar bisa berkirim pesan',
    },
    // A yes-or-no task on the same scale as the others: Number(true) is 1 and meets the count of
    // 1, Number(false) is 0.
    progress: ({ me }) => Number(me.certification.ageConfirmedAt !== null),
    count: 1,
    points: 10,
    link: 'quorel://input-age-certification',
    cta: 'show_detail',
  },
];

/** Rules by which the service chose the member; clients only keep them. */
const audience = {
  sex: 'all',
  age_certification: 'all',
  payment_type: 'all',
  device_type: 'all',
  age_limit: 'all',
  use_external_browser: false,
  pear_users_permission: true,
  disabled_auto_renew: false,
  self_certification: 'all',
  payment_remaining: 0,
  ps_store_id: 0,
  payment_status_so_far: 'all',
  registration_inflow_source: 'all',
  limit_term_from_user_created: null,
  limit_term_from_start_mission: 14,
  repeat_term: 0,
};

const readMissions = memberCall('POST', '/v1/users/missions', 'query', (request) => {
  const { world, me, language, origin } = request;
  // 86_400_000 milliseconds are one day, so the limit lies 13.5 days after this request, not after
  // a stored start. toISOString writes it in UTC.
  const limit = new Date(Date.now() + 13.5 * 86_400_000).toISOString();
  return ok({
    result: true,
    message: '',
    contents: !(world.switches.missions || isNew(me))
      ? []
      : tasks.map((task, index) => {
          // Capped at the goal so that cleared can test for equality: 13 likes towards 10 give 10,
          // which is cleared, and 7 give 7, which isn't.
          const value = Math.min(task.count, task.progress(request));
          return {
            value,
            update_value_date: me.currentSignInAt,
            limit_date: limit,
            cleared: value === task.count,
            mission: {
              icon_image: origin + badgePath(task.icon, task.color),
              title: task.title[language],
              subtitle: task.subtitle[language],
              count: task.count,
              target_type: 'count',
              unit_type: 'times',
              reward_type: 'point',
              reward_count: task.points,
              link: task.link,
              cta_type: task.cta,
              sort_order: index + 1,
              ...audience,
            },
          };
        }),
  });
});

export const missionCalls = [readMissions];
