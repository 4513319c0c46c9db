/*
 * Lets a man post an instant date, follow it, end it and see his ticket. A post is checked in
 * full, then compared with the running offers, then paid for, and handed to offerInstantDate last.
 * The state sits in two places: running offers in world.instantDates, and in me.dateTicket the
 * ticket's end and whether he has offered before.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { inJapan } from '../../core/times.ts';
import { dateAreasOf, dateTermsOf } from '../../masters/index.ts';
import { instantDateRecord } from '../../records/instantDate.ts';
import type { WireInstantDate } from '../../records/instantDate.ts';
import type { Account } from '../../world/account.ts';
import { offerInstantDate } from '../../world/deeds.ts';
import { isInvented } from '../../world/invented.ts';
import { pay, prices } from '../../world/prices.ts';

/**
 * Invented women count while online, the others by their own setting.
 */
const isOpenForOffers = (woman: Account) => (isInvented(woman) ? woman.online : woman.offers.enabled);

/** How many women could meet now where the man wants to, else where he lives. */
const baseInfo = memberCall('GET', '/v2/instant_dates/base_info', 'query', ({ me, world, query }) => {
  // Compared with the women's addressId, so both must use the same prefecture ids.
  const prefecture = query.number('prefecture_id') ?? me.choices.addressId;
  const women = [...world.accounts.values()].filter(
    (account) =>
      account.sex === 'female' &&
      account.country === me.country &&
      !account.isOfficial &&
      account.choices.addressId === prefecture &&
      isOpenForOffers(account),
  );
  return ok({ result: true, message: '', enabled: true, count: women.length });
});

const ownOffer = ({ me, world }: MemberRequest) =>
  world.instantDates.running().find(({ by }) => by === me.id);

/**
 * No ticket and a ticket that ends exactly now both count as none.
 */
const hasTicket = ({ dateTicket: { until } }: Account) => until !== null && Date.parse(until) > Date.now();

const readOwn = memberCall('GET', '/v1/instant_dates/me', 'query', (request) => {
  const { me, world, origin } = request;
  const offer = ownOffer(request);
  const { hasOffered, until } = me.dateTicket;
  return ok<{
    result: true;
    message: string;
    instant_date: WireInstantDate | null;
    never_used: boolean;
    payment_limit_at: string | null;
  }>({
    result: true,
    message: '',
    instant_date: offer ? instantDateRecord(offer, world, origin) : null,
    never_used: !hasOffered,
    payment_limit_at: until !== null && hasTicket(me) ? inJapan(until) : null,
  });
});

/**
 * With until in the past, was_purchased is true and is_active false.
 */
const paymentInfo = memberCall('GET', '/v1/instant_dates/payment_info', 'query', ({ me }) =>
  ok({ result: true, message: '', was_purchased: me.dateTicket.until !== null, is_active: hasTicket(me) }),
);

/** The first offer is free in Japan, the others need a ticket. In Indonesia each costs points. */
function payForOffer(me: Account): void {
  if (me.country === 'ID') pay(me, prices.instantDate);
  else if (me.dateTicket.hasOffered && !hasTicket(me)) throw new Refusal('needsPlan', errorCode.denied);
  // Reached only if neither branch above threw, so a refused payment doesn't use up the free
  // offer.
  me.dateTicket.hasOffered = true;
}

const post = memberCall('POST', '/v2/instant_dates', 'body', (request) => {
  const { me, body, language } = request;
  if (me.sex === 'female') throw new Refusal('needsPlan', errorCode.denied);
  const [areaId, planId, budgetId] = ['date_area_id', 'date_plan_id', 'date_budget_id'].map((name) =>
    body.number(name),
  );
  const [men, women] = [body.number('man_count') ?? 0, body.number('woman_count') ?? 0];
  const { plans, budgets } = dateTermsOf(me.country);
  // The body names only the area; the group that contains it supplies prefectureId for the offer.
  const group = dateAreasOf(me.country).find(({ children }) => children.some(({ id }) => id === areaId));
  // A missing count became 0 and fails here: 1 to 5 of each are allowed, so 2 men and 0 women are
  // refused.
  const isComplete =
    plans.some(({ id }) => id === planId) &&
    budgets.some(({ id }) => id === budgetId) &&
    [men, women].every((count) => count >= 1 && count <= 5);
  if (!group || !isComplete) throw new Refusal('missing', errorCode.lackRequestParam);
  // Asked before payForOffer, so a second offer is refused without a charge.
  if (ownOffer(request)) throw new Refusal('offerRuns', errorCode.denied);
  payForOffer(me);
  // The ids can't be undefined here, since each was found among the known entries above.
  offerInstantDate(request, {
    by: me.id,
    areaId: areaId!,
    planId: planId!,
    budgetId: budgetId!,
    men,
    women,
    hidesMatched: body.flag('hide_matched'),
    prefectureId: group.prefecture_id,
  });
  return done(say(language, 'saved'));
});

const end = memberCall('POST', '/v1/instant_dates/:id/end', 'body', (request) => {
  const offer = ownOffer(request);
  // Compared with his own running offer, so a member can't end somebody else's.
  if (!offer || offer.id !== request.query.number('id')) {
    throw new Refusal('offerEnded', errorCode.notFound, 404);
  }
  request.world.instantDates.end(offer);
  return done(say(request.language, 'saved'));
});

/** What men do. */
export const offeringCalls = [baseInfo, readOwn, paymentInfo, post, end];
