/*
 * Builds matches, conversations and the settings for calls and paid messages. `furnish` and
 * `withFirst` pick invented partners, let `match` create the mutual likes and then `converse`
 * write the messages, which takes plain lines or, when given a date, mixed kinds from `draft`.
 * Times are minutes before now, chosen so that a match is older than its first message. Partners
 * depend only on country and sex, so members alike in both share the same ones.
 */
import { ago } from '../../core/times.ts';
import type { Account } from '../account.ts';
import type { Draft, MessageType } from '../chats.ts';
import { officialIds } from '../official.ts';
import { answerLine } from '../smallTalk.ts';
import type { World } from '../world.ts';
import { crowdedWorld, invented, match } from './people.ts';
import type { Situations } from './types.ts';

/** A message of each kind now and then, texts in between. */
function draft(place: number, from: Account, dateId: number): Draft {
  const kinds: Partial<Record<number, MessageType>> = {
    4: 'photo',
    9: 'gift',
    13: 'voice_call',
    17: 'instant_date_message',
    21: 'video_call',
    25: 'gift_message',
    29: 'instant_date',
    33: 'instant_date_image',
    35: 'appointment',
  };
  // The pattern repeats every 37 messages, nine of them special: place 41 gives 41 % 37 = 4, a
  // photo, and place 5 gives a text.
  const type = kinds[place % 37] ?? 'text';
  // Alternates between the sender's first two pictures, with index 0 if that picture is missing.
  const photo = `/pictures/${from.id}/${from.pictures[place % 2]?.index ?? 0}.jpg`;
  const japanese = from.country === 'JP';
  // Holds content for every type, so a new `MessageType` won't compile until it has an entry here.
  // Calls on odd places have null instead of a duration: place 13 has none, and the next voice
  // call, place 50, has 12:34.
  const content: Record<MessageType, string | null> = {
    text: answerLine(from.country, from.id, place + 1),
    photo,
    instant_date_image: photo,
    gift: null,
    gift_message: japanese ? 'ギフトのお礼が届きました' : 'Terima kasih atas hadiahnya',
    voice_call: place % 2 === 0 ? '12:34' : null,
    video_call: place % 2 === 0 ? '03:21' : null,
    instant_date: japanese ? '今日のデートの相談が始まりました' : 'Obrolan kencan hari ini dimulai',
    instant_date_message: japanese ? '今夜お茶しませんか？' : 'Ngopi malam ini?',
    appointment: japanese ? 'デートの日程候補を送りました' : 'Mengusulkan tanggal kencan',
  };
  return {
    type,
    content: content[type],
    ...(type === 'gift' ? { giftId: 1 + (place % 7) } : {}),
    ...(type === 'appointment' ? { optionId: dateId } : {}),
  };
}

/** Both write in turns, now one line, now two: texts only, or all kinds of messages about a date. */
function converse(
  world: World,
  member: Account,
  other: Account,
  {
    count,
    minutes,
    unread = 0,
    dateId,
  }: { count: number; minutes: number; unread?: number; dateId?: number },
): void {
  // Runs from the oldest message to the newest, so messages are added in order of time. Place 0 is
  // the newest, `minutes` old, and each earlier one is 9 minutes older.
  for (let place = count - 1; place >= 0; place -= 1) {
    // Unread messages must come from the partner, so the newest `unread` places go to them
    // whatever the turn. Otherwise the partner writes two of every five and the member three.
    const from = place < unread || place % 5 < 2 ? other : member;
    // The count starts at 1, so `answerLine` never picks a greeting, which it gives only for 0.
    const words: Draft = { type: 'text', content: answerLine(from.country, from.id, count - place) };
    world.chats.add(from.id, from === other ? member.id : other.id, {
      ...(dateId === undefined ? words : draft(count - place, from, dateId)),
      at: ago(minutes + place * 9),
      isRead: place >= unread,
    });
  }
}

/** Ten conversations and four new matches, as somebody has after some weeks. */
function furnish(world: World, member: Account): void {
  const others = invented(world, member, 16);
  others.slice(0, 4).forEach((other, place) => match(world, member, other, 20 + place * 700));
  // Twelve partners get between 3 and 20 messages, with pauses that grow with the square of the
  // place. Places 0, 4 and 8 have 1, 2 and 3 unread. Place 11 last wrote 10,894 minutes ago, well
  // after its match 20,000 minutes ago.
  others.slice(4).forEach((other, place) => {
    match(world, member, other, 9000 + place * 1000);
    converse(world, member, other, {
      count: 3 + ((place * 5) % 18),
      minutes: 4 + place * place * 90,
      unread: place % 4 === 0 ? 1 + (place % 3) : 0,
    });
  });
  // Takes the last three, who have conversations with nothing unread. At least three invented
  // partners must exist, or the lines below fail.
  const [pinned, hidden, gone] = others.slice(-3);
  world.marks.set('pinned', member.id, pinned!.id, true);
  world.marks.set('hidden', member.id, hidden!.id, true);
  // Changes the partner's account itself, so they are gone for everybody, not just for this
  // member.
  gone!.deletedAt = ago(600);
  world.chats.add(officialIds[member.country], member.id, {
    type: 'text',
    content:
      member.country === 'JP'
        ? 'Quorelへようこそ！安心してご利用いただくために、お金や連絡先のやりとりにはご注意ください。'
        : 'Selamat datang di Quorel! Demi keamananmu, jangan pernah mengirim uang dan jangan buru-buru memberi kontak.',
    at: ago(3000),
    isRead: true,
  });
}

const withFirst = (world: World, members: Account[], count: number) => {
  for (const member of members) {
    const [other] = invented(world, member, 1);
    // Made before the messages, because `converse` needs its id for those of type 'appointment'.
    // The negative number puts the proposed time 5,000 minutes ahead, about three and a half days.
    const date = world.appointments.offer(other!.id, member.id, [ago(-5000)]);
    date.status = 'offer_rejected';
    match(world, member, other!, count * 9 + 60);
    converse(world, member, other!, { count, minutes: 3, dateId: date.id });
  }
};

export const talkSituations: Situations = {
  'just matched': {
    about: 'the two ready members of each country matched this minute',
    apply: (world, members) => {
      for (const one of members) {
        for (const other of members) {
          // Comparing ids takes each pair once and never pairs a member with themselves.
          if (one.id < other.id && one.country === other.country) match(world, one, other, 0);
        }
      }
    },
  },
  conversations: {
    about:
      'new matches and conversations: unread, pinned, hidden, with somebody who left, and with the service',
    apply: (world, members) => members.forEach((member) => furnish(world, member)),
  },
  'thousand conversations': {
    about: '1,000 conversations',
    apply: (world, members) => {
      crowdedWorld(world);
      for (const member of members) {
        invented(world, member, 1000).forEach((other, place) => {
          // Older than any of the messages, the oldest of which is 5 + 999 * 30 + 9 = 29,984
          // minutes old.
          match(world, member, other, 100_000);
          converse(world, member, other, { count: 2, minutes: 5 + place * 30 });
        });
      }
    },
  },
  'long chat': {
    about: '300 messages of all kinds with the first invented member',
    apply: (world, members) => withFirst(world, members, 300),
  },
  'endless chat': {
    about: '2,000 messages with the first invented member',
    apply: (world, members) => withFirst(world, members, 2000),
  },
  'short calls': {
    about: 'calls cost coins after 1, 3 and 5 seconds, and so on',
    // The first charge comes after 1 second and the next ones every 2, which gives 1, 3, 5.
    apply: (world) => void (world.calls.times = { preparation: 1, interval: 2 }),
  },
  'many coins': {
    about: 'the members have coins for long calls',
    apply: (_, members) => members.forEach((member) => (member.coins = 20_000)),
  },
  'pay by message': {
    about: 'the members have no plan, and pay 3 points for each message after the first',
    apply: (_, members) => {
      for (const member of members) {
        member.membership = { ...member.membership, normal: false, gold: false, premium: false, vip: false };
        member.sendingCondition = { points: 3, asksEveryTime: true };
      }
    },
  },
};
