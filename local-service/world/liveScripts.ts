/*
 * Lets invented members fill the lives: women start them in turns, men join, write and give.
 * Everything runs on timers of the world, each step booking the next, and nothing here cancels
 * them. A viewer's step therefore first checks that the live still runs. The viewers also play in
 * lives that were started elsewhere.
 */
import { gifts } from '../gifts.ts';
import type { Country } from '../masters/index.ts';
import type { Sex } from '../members/types.ts';
import type { Account } from './account.ts';
import type { Stage } from './announce.ts';
import { comment, endLive, joinLive, playCaster, startLive } from './casting.ts';
import { isInvented } from './invented.ts';
import type { Live } from './lives.ts';

const wishes: Record<Country, string[]> = {
  JP: ['今日の晩ごはん、何がいいかな？', 'おすすめの映画を教えてね', '一緒にコーヒータイム♪'],
  ID: ['Malam ini enaknya makan apa ya?', 'Rekomendasi film dong', 'Yuk ngopi bareng'],
};

const remarks: Record<Country, string[]> = {
  JP: [
    'こんばんは！',
    '初見です、よろしくお願いします',
    'かわいい！',
    'それ、わかります笑',
    '今日もお疲れさまです',
  ],
  ID: ['Halo!', 'Baru pertama nonton nih', 'Cantik banget!', 'Haha, bener tuh', 'Semangat terus ya'],
};

/**
 * Takes the first that fit in the order of the accounts, so the same ones come back each time;
 * there may be fewer than asked for.
 */
function invented({ world }: Stage, country: Country, sex: Sex, count: number): Account[] {
  const found: Account[] = [];
  for (const account of world.accounts.values()) {
    if (found.length === count) break;
    if (isInvented(account) && !account.isOfficial && account.country === country && account.sex === sex) {
      found.push(account);
    }
  }
  return found;
}

/** Invented men come in one after the other, write, and now and then give something: the second what is wished. */
export function playViewers(stage: Stage, live: Live, pause: number): void {
  const { world } = stage;
  const { country } = world.account(live.caster)!;
  const viewers = invented(stage, country, 'male', 5);
  // Once this is false, the viewer's chain of timers ends, as nothing books the next step.
  const isWatching = (viewer: Account) => world.lives.get(live.key) === live && !live.blocked.has(viewer.id);

  function say(viewer: Account, turn: number): void {
    if (!isWatching(viewer)) return;
    // Turns 2, 6, 10 and so on bring a gift, the others a line.
    const isGift = turn % 4 === 2;
    const giftId = turn === 2 && live.wish ? live.wish.giftId : gifts[turn % gifts.length]!.id;
    const line = remarks[country][(viewer.id + turn) % remarks[country].length]!;
    comment(stage, live, viewer, isGift ? { giftId } : { text: line });
    // Five viewers speak in turns 1 to 5, then the first again in turn 6. However many there are,
    // the live gets one comment per pause: 200 a minute at 300 ms.
    world.later(pause * viewers.length, () => say(viewer, turn + viewers.length));
  }

  viewers.forEach((viewer, place) => {
    world.later(pause * (place + 1), () => {
      if (!isWatching(viewer)) return;
      joinLive(stage, live, viewer.id);
      say(viewer, place + 1);
    });
  });
}

const liveMs = 600_000;
const pauseMs = 40_000;

/** Invented women go live in turns, so that there is nearly always something to watch. */
export function playCasters(stage: Stage, country: Country, pause: number, turn = 0): void {
  const { world } = stage;
  const casters = invented(stage, country, 'female', 3);
  // Needs at least one invented woman in the country. With three, turn 4 goes to the second.
  const caster = casters[turn % casters.length]!;
  const words = wishes[country][turn % wishes[country].length]!;
  // The first one has been live for a while when somebody looks.
  const live = startLive(stage, caster, words, gifts[2]!.id, { isNews: turn > 0 });
  playCaster(stage, live, caster);
  playViewers(stage, live, pause);
  world.later(liveMs, () => endLive(stage, live));
  // Counted from the start of this live, so the next one begins 40 seconds after its end.
  world.later(liveMs + pauseMs, () => playCasters(stage, country, pause, turn + 1));
}
