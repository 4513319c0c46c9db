import type { RoomMessage } from '@/realtime/connection';

import { terminateLive } from './actions';
import { liveActionOf } from './socketMessages';

const me = 7;
const nobody = { user_id: null, name: null };
const notice = (comment_type: string, text: unknown, more = {}) => ({
  room: 'hers',
  created_at: null,
  comment: { id: null, comment_type, comment: text, livecast_gift_id: null, profile: nobody },
  ...more,
});
const said = (userId: number) => ({
  room: 'hers',
  created_at: '',
  comment: {
    id: 9,
    comment_type: 'comment',
    comment: 'Hi',
    livecast_gift_id: null,
    profile: { user_id: userId, name: 'Ren' },
  },
  send_beg_gift: false,
});
const wish = (caster: number) => ({
  room: 'hers',
  livecast_user_id: caster,
  created_at: '',
  type: 'update_beg',
  message: '',
  beg: { id: 1, content: 'Tea', livecast_gift_id: 2 },
});
const block = (user_id: number) => ({
  room: 'hers',
  livecast_user_id: 1,
  created_at: '',
  type: 'livecast_block',
  block: { user_id },
});
const messages: [string, RoomMessage, string | undefined][] = [
  ['another’s comment', said(2), 'AddCommentsRequested'],
  ['the own comment', said(me), 'AddCommentsRequested'],
  ['the watchers', notice('connection_count', 5, { badge_members: [1, 3] }), 'UpdateLiveInfoRequested'],
  ['the end', notice('end_of_delivery', null), 'TerminateLiveRequested'],
  ['a forced end', notice('force_end_of_delivery', 'Rules'), 'TerminateLiveRequested'],
  ['a changed wish', wish(1), 'UpdateLiveBegSucceeded'],
  ['the own wish', wish(me), undefined],
  ['another’s block', block(2), 'RemoveBlockedUserComment'],
  ['the own block', block(me), 'TerminateLiveRequested'],
  ['anything else', { type: 'of tomorrow' }, undefined],
];

it.each(messages)('takes %s for what it is, and only in its own room', (_, message, type) => {
  expect(liveActionOf(message, 'hers', me)?.type).toBe(type);
  expect(liveActionOf({ ...message, room: 'another' }, 'hers', me)).toBeUndefined();
});

it('keeps the service’s reason, and who was blocked', () => {
  expect(liveActionOf(notice('force_end_of_delivery', 'Rules'), 'hers', me)).toEqual(terminateLive('Rules'));
  expect(liveActionOf(block(me), 'hers', me)).toEqual(terminateLive(undefined, me));
});
