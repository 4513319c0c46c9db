/*
 * Groups received likes into sections by age, with finished rows in the language of the request.
 * `receivedSections` walks the likes once in the order given, lets `periodOf` name the period of
 * each, and opens a new section whenever that name changes.
 */
import type { MemberRequest } from '../core/call.ts';
import type { Language } from '../core/texts.ts';
import type { Account } from '../world/account.ts';
import type { Like } from '../world/bonds.ts';
import { roomOf } from '../world/chats.ts';
import { listedMember } from './listedMember.ts';
import type { ListedMember } from './listedMember.ts';

interface ReceivedLike {
  profile: ListedMember;
  /**
   * Null until the two members have matched.
   */
  room_id: string | null;
  /** In UTC. */
  display_date: string;
  display_message: string;
  is_read: boolean;
  incomming_relation_message: string | null;
}

interface ReceivedSection {
  /** The period as members read it. */
  section_type: string;
  profiles: ReceivedLike[];
}

/**
 * Must stay in rising order, because the first period that fits is taken; Infinity at the end
 * catches everything older.
 */
const periods: { days: number; name: Record<Language, string> }[] = [
  { days: 1, name: { en: 'Today', ja: '今日', id: 'Hari ini' } },
  { days: 7, name: { en: 'This week', ja: '今週', id: 'Minggu ini' } },
  { days: Infinity, name: { en: 'Earlier', ja: 'それ以前', id: 'Sebelumnya' } },
];

/**
 * Counts spans of 24 hours back from now, not calendar days: a like from 23 hours ago is 'Today'
 * even if it came yesterday, and one exactly 24 hours old falls under 'This week'. The date must
 * be readable, as NaN is below no limit, not even Infinity.
 */
function periodOf(at: string, language: Language): string {
  const days = (Date.now() - Date.parse(at)) / 86_400_000;
  return periods.find((period) => days < period.days)!.name[language];
}

type Wording = Record<Language, (name: string) => string>;

const plain: Wording = {
  en: (name) => `${name} likes you`,
  ja: (name) => `${name}さんから「いいね！」が届きました`,
  id: (name) => `${name} menyukaimu`,
};
const special: Wording = {
  en: (name) => `${name} sent you a super like`,
  ja: (name) => `${name}さんから「スーパーいいね！」が届きました`,
  id: (name) => `${name} mengirim super like`,
};

/**
 * Expects the likes sorted by time. Only the last section is compared, so likes from today, this
 * week and today again would give three sections, two of them with the same heading. No likes give
 * an empty list.
 */
export function receivedSections(request: MemberRequest, likes: Like[]): ReceivedSection[] {
  const { world, me, language, origin } = request;
  const row = (like: Like, from: Account): ReceivedLike => ({
    profile: listedMember(from, origin),
    room_id: world.bonds.matched(me.id, from.id) ? roomOf(me.id, from.id) : null,
    display_date: like.at,
    display_message: (like.isSuper ? special : plain)[language](from.name),
    is_read: like.isRead,
    incomming_relation_message: like.message,
  });
  const sections: ReceivedSection[] = [];
  for (const like of likes) {
    const section_type = periodOf(like.at, language);
    if (sections.at(-1)?.section_type !== section_type) sections.push({ section_type, profiles: [] });
    sections.at(-1)!.profiles.push(row(like, world.account(like.from)!));
  }
  return sections;
}
