/*
 * Deals the member's daily cards in phases and records which were skipped. The calls that need the
 * deck get it from deckOf, and they change openPhases and skipped directly on the object it
 * returns. The open cards are taken as the front of day.cards, with the next phase right behind
 * them. Opening that phase has a price, and the button's colour is worked out from the same state.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { listedMember } from '../../records/listedMember.ts';
import type { ListedMember } from '../../records/listedMember.ts';
import { deckOf, openCards, phases, phaseSize, waitingCards } from '../../world/dailyPickup.ts';
import { pay, prices } from '../../world/prices.ts';

/** So many cards of the next phase lie blurred behind the last open one. */
const blurredCards = 3;

interface Card {
  profile: ListedMember & { next_phase_dummy_user?: boolean };
}

const deck = memberCall('POST', '/v2/users/daily_pickup/daily_pickup_users', 'query', (request) => {
  const { me, world, query, origin } = request;
  const day = deckOf(me, world);
  // Each request with this flag opens one more phase, until all are open. Payment comes first: if
  // pay throws, openPhases stays as it was.
  if (query.flag('with_open_next_phase') && day.openPhases < phases) {
    pay(me, prices.nextPickupPhase);
    day.openPhases += 1;
  }
  // Taken after the step above, so that a phase opened by this request is already part of the
  // answer.
  const open = openCards(day);
  // A next phase is offered only if cards are left for it: a short deck can run out while
  // openPhases is still below phases.
  const hasNextPhase = day.openPhases < phases && day.cards.length > open.length;
  const waiting = waitingCards(day);
  // Gives a list of one card or none, so that flatMap drops an id for which no account is found.
  const card = (id: number, extra: Partial<Card['profile']> = {}): Card[] => {
    const account = world.account(id);
    return account ? [{ profile: { ...listedMember(account, origin), ...extra } }] : [];
  };
  // With 10 open cards, those at index 10 to 12 follow as blurred ones; slice gives fewer when
  // fewer are left.
  const next = hasNextPhase ? day.cards.slice(open.length, open.length + blurredCards) : [];
  return ok({
    result: true,
    message: '',
    profiles: [
      ...waiting.flatMap((id) => card(id)),
      ...next.flatMap((id) => card(id, { next_phase_dummy_user: true })),
    ],
    pickup_user_max: open.length,
    // Who was liked elsewhere may be a card of the next phase.
    liked_count: open.filter((id) => day.liked.has(id)).length,
    skipped_count: open.filter((id) => day.skipped.has(id)).length,
    finished_current_phase: waiting.length === 0,
    show_open_next_phase_alert: hasNextPhase,
  });
});

const skip = memberCall('POST', '/v1/users/daily_pickup/skip', 'query', ({ me, world, query }) => {
  const id = query.number('target_user_id') ?? 0;
  const day = deckOf(me, world);
  // Checked against the whole deck, not just its open cards. A missing id has become 0 and goes
  // through the same check.
  if (!day.cards.includes(id)) throw new Refusal('missing', errorCode.notFound, 404);
  day.skipped.add(id);
  return done();
});

/** The deck waits as it is, whether it was put aside or taken up again. */
const interrupt = memberCall('POST', '/v1/users/daily_pickup/interrupt', 'query', () => done());
const reopen = memberCall('POST', '/v1/users/daily_pickup/reopen', 'query', () => done());

const info = memberCall('GET', '/v1/users/daily_pickup/info', 'query', () =>
  ok({
    result: true,
    message: '',
    need_open_phase_relation_point: prices.nextPickupPhase,
    default_daily_pickup_user_max: phaseSize,
  }),
);

/** Green for a fresh deck, orange for one that was begun; nothing once it is used up, and in Indonesia. */
function buttonType({ me, world, country }: MemberRequest): 'green' | 'orange' | 'hide' {
  if (country === 'ID') return 'hide';
  const day = deckOf(me, world);
  // Both must hold. With no card waiting but a phase still to open, the button stays: 0 waiting of
  // 10 open makes it orange.
  if (waitingCards(day).length === 0 && day.openPhases === phases) return 'hide';
  return waitingCards(day).length === openCards(day).length ? 'green' : 'orange';
}

const buttonStatus = memberCall('GET', '/v1/users/daily_pickup/show_button_status', 'query', (request) =>
  ok({ result: true, message: '', daily_pickup_show_button_type: buttonType(request) }),
);

export const deckCalls = [deck, skip, interrupt, reopen, info, buttonStatus];
