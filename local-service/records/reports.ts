/*
 * Produces the reports on a member: noticed habits, violations and feedback on dates. Most values
 * are rolled with dice seeded from the account id, mixed with real ones such as dates and the
 * yellow card. Each report passes a purpose number of its own to `diceOf`, so its rolls do not
 * disturb those of another. Within a report the order of the rolls matters: adding, removing or
 * moving one changes the values that follow.
 */
import type { Language } from '../core/texts.ts';
import { Dice } from '../members/dice.ts';
import type { Account } from '../world/account.ts';

type Texts = Record<Language, string>;

/**
 * In milliseconds, like `day`, to match `Date.now()`.
 */
const hour = 3_600_000;
const day = 24 * hour;

/** What the service has noticed about a member, the same at every look. */
const diceOf = (account: Account, purpose: number) => new Dice(account.id * 101 + purpose);

interface Violation {
  name: string;
  user_violation_info_detail: { name: string; count: number }[];
}

/**
 * The order carries meaning: `violationsOf` fills the first two groups for whoever has a yellow
 * card, and the dice are rolled in this order.
 */
const violations: { name: Texts; kinds: Texts[] }[] = [
  {
    name: { en: 'Messages', ja: 'メッセージ', id: 'Pesan' },
    kinds: [
      { en: 'Rude words', ja: '不適切な言葉', id: 'Kata kasar' },
      { en: 'Asked for contacts too soon', ja: '早い段階での連絡先交換', id: 'Terlalu cepat minta kontak' },
    ],
  },
  {
    name: { en: 'Dates', ja: 'デート', id: 'Kencan' },
    kinds: [{ en: 'Cancelled at the last minute', ja: '直前のキャンセル', id: 'Batal mendadak' }],
  },
  {
    name: { en: 'Money', ja: '金銭トラブル', id: 'Uang' },
    kinds: [{ en: 'Asked for money', ja: '金銭の要求', id: 'Minta uang' }],
  },
  {
    name: { en: 'Profile', ja: 'プロフィール', id: 'Profil' },
    kinds: [{ en: 'Somebody else’s photo', ja: '他人の写真の使用', id: 'Foto orang lain' }],
  },
];

/** Whoever has a yellow card has done something; of the others a few. */
export function violationsOf(account: Account, language: Language): Violation[] {
  // Within a group, the chance is rolled for each kind before any count is, because `filter`
  // finishes before `map` starts. The chance stands before the yellow card test, so that roll is
  // made for card holders too.
  const dice = diceOf(account, 1);
  // Each group is returned, with an empty detail list if nothing was noticed. A card holder is
  // sure to get both kinds under 'Messages' and the one under 'Dates'; 'Money' and 'Profile' still
  // hang on the chance of 0.04.
  return violations.map(({ name, kinds }, index) => ({
    name: name[language],
    user_violation_info_detail: kinds
      .filter(() => dice.chance(0.04) || (account.yellowcard && index < 2))
      .map((kind) => ({ name: kind[language], count: dice.whole(1, 3) })),
  }));
}

export interface PickedUpData {
  profile_type: { user_type: string; user_color: string; user_created_at: string } | null;
  login_counts_per_hour: { time: number; per: number }[];
  period_from_registration_date: string | null;
  period_from_age_confirmed_date: string | null;
  last_sign_in_at: string | null;
  reply_relation_rate: number | null;
  reply_message_rate: number | null;
  active_msg_day_of_the_week: string | null;
  first_msg_res_avg_sec: number | null;
  bulletin_board_post_count: number;
  screenshot_count: number;
  user_violation_info: Violation[];
  user_scouter: { end_at: string } | null;
}

const weekdays: Record<Language, string[]> = {
  en: ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'],
  ja: ['日曜日', '月曜日', '火曜日', '水曜日', '木曜日', '金曜日', '土曜日'],
  id: ['Minggu', 'Senin', 'Selasa', 'Rabu', 'Kamis', 'Jumat', 'Sabtu'],
};

const months: Record<Language, (count: number) => string> = {
  en: (count) => (count === 1 ? '1 month' : `${count} months`),
  ja: (count) => `${count}ヶ月`,
  id: (count) => `${count} bulan`,
};

/**
 * Counts months of 30 days, rounded, and never less than one: 10 days round to 0 and are shown as
 * 1 month, 100 days give 3.
 */
const since = (iso: string, language: Language) =>
  months[language](Math.max(1, Math.round((Date.now() - Date.parse(iso)) / (30 * day))));

/** The report on a member that a man can open; the type is in the service's own Japanese words. */
export function pickedUpData(account: Account, language: Language, endAt: string | null): PickedUpData {
  // The fields of the record below roll in the order in which they are written, so moving one
  // changes what is reported about existing members.
  const dice = diceOf(account, 2);
  const busiest = dice.pick([8, 12, 19, 21, 22, 23]);
  // Within seven days of joining, the type, both rates, the weekday and the reply time are
  // reported as null.
  const fresh = Date.now() - Date.parse(account.createdAt) < 7 * day;
  // A function rather than a value, so that each of the two rates gets its own roll.
  const rate = () => (fresh ? null : dice.whole(20, 98));
  const type = dice.pick(['プリンセス', 'ハンター', 'スナイパー', 'ハンター見習い']);
  return {
    profile_type: fresh
      ? null
      : {
          user_type: type,
          user_color: dice.pick(['白色', '黄色', '赤色']),
          user_created_at: account.createdAt.slice(0, 10).replaceAll('-', '/'),
        },
    login_counts_per_hour: Array.from({ length: 24 }, (_, time) => {
      // Distance round the clock, so that hours on both sides of midnight count as near: for a
      // busiest hour of 23 and a time of 1, the plain difference is 22 and the distance is 2.
      const distance = Math.min(Math.abs(time - busiest), 24 - Math.abs(time - busiest));
      // Falls by 4 for each hour away from the busiest one, give or take 3: about 24 at the peak
      // and 8 at a distance of 4. From 7 hours on the sum is negative and is held at 0.
      return { time, per: Math.max(0, Math.round(24 - distance * 4 + dice.between(-3, 3))) };
    }),
    period_from_registration_date: since(account.createdAt, language),
    period_from_age_confirmed_date: account.certification.ageConfirmedAt
      ? since(account.certification.ageConfirmedAt, language)
      : null,
    last_sign_in_at: account.currentSignInAt,
    reply_relation_rate: rate(),
    reply_message_rate: rate(),
    active_msg_day_of_the_week: fresh ? null : dice.pick(weekdays[language]),
    first_msg_res_avg_sec: fresh ? null : dice.pick([140, 900, 4200, 11_000, 90_000]),
    bulletin_board_post_count: dice.whole(0, 6),
    screenshot_count: dice.chance(0.1) ? dice.whole(1, 3) : 0,
    user_violation_info: violationsOf(account, language),
    user_scouter: endAt === null ? null : { end_at: endAt },
  };
}

interface Scale {
  title: string;
  contents: { id: number; title: string; content_value: number }[];
  /**
   * Null when there is no result, otherwise a number with one decimal between the ends 1 and 5
   * given by `content_value`.
   */
  value: number | null;
}

/**
 * The position of a scale fixes the ids of its two ends, `index * 2 + 1` and `index * 2 + 2`, so
 * the third has 5 and 6. Inserting a scale anywhere but at the end renumbers those after it.
 */
const scales: { title: Texts; low: Texts; high: Texts }[] = [
  {
    title: { en: 'Talk', ja: '会話', id: 'Obrolan' },
    low: { en: 'Listens', ja: '聞き上手', id: 'Pendengar' },
    high: { en: 'Tells', ja: '話し上手', id: 'Pencerita' },
  },
  {
    title: { en: 'Mood', ja: '雰囲気', id: 'Suasana' },
    low: { en: 'Calm', ja: '落ち着いている', id: 'Tenang' },
    high: { en: 'Lively', ja: 'にぎやか', id: 'Ramai' },
  },
  {
    title: { en: 'Like the photos?', ja: '写真との印象', id: 'Sesuai foto?' },
    low: { en: 'Different', ja: '違う', id: 'Berbeda' },
    high: { en: 'Just like them', ja: 'そのまま', id: 'Sama persis' },
  },
  {
    title: { en: 'Punctual', ja: '時間', id: 'Waktu' },
    low: { en: 'Easy-going', ja: 'おおらか', id: 'Santai' },
    high: { en: 'To the minute', ja: 'きっちり', id: 'Tepat waktu' },
  },
];

/** How many people told the service within a year how a date went. */
export const feedbackCount = (account: Account): number => {
  // More than two movies guarantee a count of at least 1. In that case the chance is not rolled at
  // all, so the count comes from the first roll instead of the second.
  const dice = diceOf(account, 3);
  return account.movies.length > 2 || dice.chance(0.55) ? dice.whole(1, 14) : 0;
};

/**
 * Does not consult `feedbackCount`, so scales can carry values for a member whose count is 0. A
 * value is rounded to one decimal: 3.27 becomes 32.7, then 33, then 3.3.
 */
export function feedbackScales(account: Account, language: Language): Scale[] {
  const dice = diceOf(account, 4);
  return scales.map(({ title, low, high }, index) => ({
    title: title[language],
    contents: [
      { id: index * 2 + 1, title: low[language], content_value: 1 },
      { id: index * 2 + 2, title: high[language], content_value: 5 },
    ],
    value: dice.chance(0.1) ? null : Math.round(dice.between(1.4, 4.9) * 10) / 10,
  }));
}
