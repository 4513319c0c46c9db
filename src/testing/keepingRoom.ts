/** A chat room that keeps what it gets, behind a line that loses answers. What happens there follows from a seed. */
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { ErrorCode } from '@/api/servers';
import type { ChatMessage } from '@/features/chat/records';
import type { Call, Replies } from '@/store/testStore';

import { me, message, page, pages, partner, posts, refused, stored } from './chatRoom';

/** Chances that are the same for the same seed. */
export function chancesOf(seed: number) {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    one: <T>(of: readonly T[]): T => of[Math.floor(next() * of.length)]!,
    /** True so many times in a hundred. */
    is: (percent: number) => next() * 100 < percent,
  };
}

type Answer = { status?: number; body: unknown };

const cutOff = ({ route }: Call) => {
  const call = { method: route.startsWith('GET') ? 'get' : 'post' } as InternalAxiosRequestConfig;
  return new AxiosError('No connection', AxiosError.ERR_NETWORK, call);
};

/** In front of an overloaded service: it may have done what it was asked for. */
const overloaded: Answer[] = [
  { status: 504, body: '' },
  { status: 503, body: { result: false, message: 'Busy', error_code: ErrorCode.Error500 } },
];

const prices = 'GET /v1/users/sending_message_condition';
/** Each message has its price, and the member wants to be asked. */
const asksEach = { id: 1, user_id: me, point: 3, ask_every_time: true, enabled: true };

export function keepingRoom({ is, one }: ReturnType<typeof chancesOf>) {
  const kept = [message(10, 'Hi') as ChatMessage];
  let isGood = false;
  let isOnline = true;
  /** Answers on their way. */
  let late: { arrive: () => void; lose: () => void }[] = [];

  function keep(content: string | null, from = partner, type = 'text', gift_id: number | null = null) {
    const next = { ...message(kept[0]!.id + 1, content, from, type), gift_id } as ChatMessage;
    kept.unshift(next);
    return next;
  }

  function answerOf(call: Call): Answer {
    if (call.route === pages) return page([...kept]);
    if (call.route === prices) {
      return { body: { result: true, message: '', user_sending_message_condition: asksEach } };
    }
    const { message_type, message: text, image, gift_id, force_send } = call.body as Record<string, never>;
    if (!isGood && is(15) && !force_send) {
      return refused(one(message_type === 'text' ? [7, ErrorCode.ContainDirtyWord] : [7]));
    }
    const url = image && `https://quorel.example/${image}`;
    return stored(keep(url ?? text ?? null, me, message_type, gift_id).id, url);
  }

  function reply(call: Call): Promise<Answer> {
    if (!isOnline || (!isGood && is(10))) return Promise.reject(cutOff(call));
    const answer = answerOf(call);
    if (isGood) return Promise.resolve(answer);
    if (is(25)) return is(50) ? Promise.reject(cutOff(call)) : Promise.resolve(one(overloaded));
    if (is(50)) return Promise.resolve(answer);
    return new Promise((resolve, reject) => {
      late.push({ arrive: () => resolve(answer), lose: () => reject(cutOff(call)) });
    });
  }

  return {
    replies: { [posts]: reply, [pages]: reply, [prices]: reply } satisfies Replies,
    /** Newest first. */
    kept,
    /** The partner writes. */
    hears: (text: string) => keep(text),
    /** Lets one of the answers arrive. */
    bring() {
      const next = one(late);
      late = late.filter((other) => other !== next);
      next?.arrive();
    },
    /** A cut takes the answers along. */
    cut() {
      isOnline = false;
      late.splice(0).forEach(({ lose }) => lose());
    },
    join: () => (isOnline = true),
    /** It starts as a bad one. */
    worsen: () => (isGood = false),
    /** From now on all goes well. */
    heal() {
      isOnline = isGood = true;
      late.splice(0).forEach(({ arrive }) => arrive());
    },
  };
}
