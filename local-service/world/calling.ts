/*
 * Carries a call from its ringing to the line it leaves in the conversation. Placing one opens a
 * channel and starts a timer for the ringing; answering starts a second one for both to come in.
 * The talk counts from the moment two are present in the channel. A newer call by the same caller,
 * someone leaving and both timers all lead to `endCall`, which takes effect once per call.
 */
import { mainPicture } from '../records/pictures.ts';
import type { Account } from './account.ts';
import { announceCall, announceMessage } from './announce.ts';
import type { Stage } from './announce.ts';
import type { Call, CallType } from './calls.ts';

/** "12:34", or with hours "1:02:03". */
function duration(seconds: number): string {
  const two = (value: number) => String(value).padStart(2, '0');
  // 3723 seconds give 1 hour and 62 % 60 = 2 minutes, so "1:02:03".
  const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60];
  return `${hours > 0 ? `${hours}:` : ''}${two(minutes)}:${two(seconds % 60)}`;
}

const parties = ({ world }: Stage, call: Call): [Account, Account] => [
  world.account(call.from)!,
  world.account(call.to)!,
];

/** Rings at the other member's. Whoever still was in a call has left it. */
export function placeCall(stage: Stage, from: Account, to: Account, type: CallType): Call {
  const { world, rooms } = stage;
  const former = world.calls.of(from.id);
  // Goes before `add`, so that `calls.of` can't find the old call in place of the new one.
  if (former) endCall(stage, former);
  const call = world.calls.add(from.id, to.id, type);
  rooms.engine.open(call.key, {
    lets: (id, token) => call.tokens.get(id) === token,
    joined: () => meet(stage, call),
    left: () => endCall(stage, call),
  });
  announceCall(stage, from, to, call, true);
  world.later(world.calls.patience.ringing, () => {
    // The timer is not cancelled; for a call that is over already, `endCall` does nothing.
    if (!call.isAnswered) endCall(stage, call);
  });
  world.neighbours?.called(stage, from, to, call);
  return call;
}

export function answerCall(stage: Stage, call: Call): void {
  const { world } = stage;
  call.isAnswered = true;
  if (call.played !== undefined) comeIn(stage, call, world.account(call.played)!);
  world.later(world.calls.patience.answered, () => {
    // An answer alone is not enough: `metAt` stays unset until both are in the channel.
    if (call.metAt === undefined) endCall(stage, call);
  });
}

/** A member whom the service plays is heard and seen by a picture. */
function comeIn(stage: Stage, call: Call, member: Account): void {
  const picture = mainPicture(member, stage.origin) ?? '';
  stage.rooms.engine.play(call.key, { user_id: member.id, sends: true, picture });
  meet(stage, call);
}

function meet({ rooms }: Stage, call: Call): void {
  // `??=` keeps the first moment, so coming in again doesn't restart the count.
  if (rooms.engine.present(call.key).length === 2) call.metAt ??= performance.now();
}

/** Tells both, and leaves a line in their conversation: how long it took, or that nobody answered. */
export function endCall(stage: Stage, call: Call): void {
  const { world, rooms } = stage;
  // Removing comes first and works once, so late timers and departures send no second ending.
  if (!world.calls.remove(call)) return;
  const [from, to] = parties(stage, call);
  const isMissed = call.metAt === undefined;
  // Zero would say that the two never met.
  const seconds = isMissed ? 0 : Math.ceil((performance.now() - call.metAt!) / 1000);
  announceCall(stage, from, to, call, false);
  rooms.send(call.key, {
    room: call.key,
    type: 'end_of_call',
    call_time: seconds,
    total_caller_charge_coin: call.coins,
  });
  rooms.engine.close(call.key);
  // Stored before `announceMessage`, which sends the receiver's unread count along.
  const message = world.chats.add(from.id, to.id, {
    type: `${call.type}_call`,
    content: isMissed ? null : duration(seconds),
    isRead: !isMissed,
  });
  announceMessage(stage, from, to, message);
}
