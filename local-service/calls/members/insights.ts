/*
 * Sells looks behind a profile: picked-up data, research, safety checks and feedback on dates. The
 * calls resolve the member, then ask world.purchases whether access is held already, and charge
 * and record it if not. Feedback has no purchase of its own but shares the entries of the
 * picked-up data or the safety check, so what was opened through one call serves the other.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { feedbackScales, pickedUpData, violationsOf } from '../../records/reports.ts';
import type { Account } from '../../world/account.ts';
import { pay, prices } from '../../world/prices.ts';
import type { CheckTerm } from '../../world/purchases.ts';
import { target } from '../target.ts';

const day = 86_400_000;
const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();

/** The day as the client shows it, unchanged. */
const readable = (iso: string | null) => iso?.slice(0, 10).replaceAll('-', '/') ?? null;

/** A man's look at a woman's data: opened once, it stays open for a month. VIP members pay nothing. */
function openData({ me, world }: MemberRequest, other: Account): string | null {
  const access = world.purchases.opened(me.id, 'picked-up data', other.id);
  if (access) return access.until;
  // Payment comes before the entry, so when pay throws, nothing is opened.
  if (!me.membership.vip) pay(me, prices.pickedUpData);
  const until = inDays(30);
  world.purchases.open(me.id, 'picked-up data', other.id, until);
  return until;
}

const pickedUp = memberCall('POST', '/v3/users/scouters', 'query', (request) => {
  const other = target(request, request.body.number('target_user_id'));
  // openData is evaluated as an argument, so a refused payment stops the call before the data is
  // put together.
  return ok(pickedUpData(other, request.language, openData(request, other)));
});

/** The first research of a month is free. */
const research = memberCall('POST', '/v1/users/research', 'query', (request) => {
  const { me, world, body, language } = request;
  // Called for its check alone; the result isn't needed.
  target(request, body.number('target_user_id'));
  if (!me.membership.vip) throw new Refusal('needsPlan', errorCode.denied);
  // The month is the 30 days from the free research, not a calendar month. Later ones within it
  // are paid and don't move its end.
  if (world.purchases.opened(me.id, 'research', 'this month')) pay(me, prices.research);
  else world.purchases.open(me.id, 'research', 'this month', inDays(30));
  return done(say(language, 'researchAccepted'));
});

/**
 * A null for days means a check without an end, which counts as longer than any number of days.
 */
const terms: Record<CheckTerm, { days: number | null; points: number }> = {
  safety_check_one_month: { days: 30, points: prices.safetyCheckOneMonth },
  safety_check_three_months: { days: 90, points: prices.safetyCheckThreeMonths },
  safety_check_quorel_plus: { days: null, points: 0 },
};

/** Opens the checks on a member for a term, unless one that is as long runs already. */
function openCheck({ me, world }: MemberRequest, other: Account, term: CheckTerm): string | null {
  const held = world.purchases.check(me.id, other.id);
  if (held && (terms[held.term].days ?? Infinity) >= (terms[term].days ?? Infinity)) return held.until;
  // Comes after the look at what is held, so an endless check already on record is returned
  // without asking for the plan again.
  if (term === 'safety_check_quorel_plus' && !me.membership.plus) {
    throw new Refusal('needsPlan', errorCode.denied);
  }
  const { days, points } = terms[term];
  pay(me, points);
  // Counted from now; days left on a shorter check aren't added.
  const until = days === null ? null : inDays(days);
  world.purchases.openCheck(me.id, other.id, term, until);
  return until;
}

const safetyCheck = memberCall('PUT', '/v1/users/safety_check_infos', 'query', (request) => {
  const { body, language } = request;
  const other = target(request, body.number('target_user_id'));
  const term = body.text('reason');
  if (!(term in terms)) throw new Refusal('missing', errorCode.lackRequestParam);
  const until = openCheck(request, other, term as CheckTerm);
  // A check without an end has null for until, and expire_date_at is then null too.
  return ok({
    result: true,
    message: '',
    contents: violationsOf(other, language),
    expire_date_at: readable(until),
  });
});

/** How dates with the member went. Women open it with the safety check, men with the picked-up data. */
const feedback = memberCall('POST', '/v1/users/feedback/statistics', 'query', (request) => {
  const { me, body, language } = request;
  const other = target(request, body.number('target_user_id'));
  // For a man this is the same 30-day entry that the picked-up data uses, so paying for one opens
  // both. Otherwise plus members get the endless check for 0 points and the rest the one-month
  // term, unless a longer one is held.
  const until =
    me.sex === 'male'
      ? openData(request, other)
      : openCheck(request, other, me.membership.plus ? 'safety_check_quorel_plus' : 'safety_check_one_month');
  return ok({
    result: true,
    message: '',
    contents: feedbackScales(other, language),
    expire_date_at: readable(until),
  });
});

export const insightCalls = [pickedUp, research, safetyCheck, feedback];
