/*
 * Runs the sagas for fetching and changing a date against a test store whose replies are keyed by
 * route, then checks what was sent, what the selectors say and whether an alert was shown. Tests
 * that need a store begin with `looking`, which logs member 7 in and asks for the date with member
 * 9. They may then change `service.held` to decide what later look-ups find.
 */
import dayjs from 'dayjs';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchActiveScheduleRequested, refreshSchedule } from '@/features/schedule/actions';
import { ScheduleSaga } from '@/features/schedule/saga';
import { isWithoutScheduleSelector, scheduleSelector } from '@/features/schedule/selectors';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';
import { appointment, day, userAppointment } from '@/testing/dates';

import {
  acceptCancelScheduleRequested,
  acceptScheduleRequested,
  cancelScheduleRequested,
  createScheduleRequested,
  declineScheduleRequested,
  deleteScheduleRequested,
  editScheduleRequested,
} from './actions';
import { joinTargetDates } from './api';
import { SchedulePostSaga } from './saga';
import { completionStatusSelector, requestingSelector } from './selectors';
import type { WriteAction } from './writes';

// Jest lifts these mocks above the imports, so the sagas already load the mocked alert.
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const create = 'POST /v3/users/appointments';
const change = 'PATCH /v3/users/appointments/5';
const active = 'GET /v3/users/appointments/active';
const byId = 'GET /v3/users/appointments/5';
const done = { body: { result: true, message: '' } };
const refusal = { status: 422, body: { result: false, message: 'It has changed', error_code: 7 } };
/**
 * An error page in place of JSON: unlike `refusal`, it does not say whether the change was made.
 */
const unreadable = { status: 502, body: '<html>' };

/** The member 7 looks at the date with member 9: there is none yet. */
async function looking(replies: Replies) {
  // `answer` reads this at each request, so a date put here after the first look-up is found by
  // the later ones.
  const service = { held: null as object | null };
  const answer = () => userAppointment(service.held);
  // `replies` is spread last, so a test can replace either look-up, as the slow and the unreadable
  // ones below do.
  const test = testStore([ScheduleSaga, SchedulePostSaga], { [active]: answer, [byId]: answer, ...replies });
  const get = () => test.store.getState();
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  test.store.dispatch(fetchActiveScheduleRequested(9));
  // The first look-up ends here, so `callsTo(active)` already counts one call when a test begins.
  await test.settle();
  return { ...test, service, get };
}

/**
 * The empty row in the middle is sent as nothing between two commas. In `offers` it becomes 0,
 * which is not ahead of now, and drops out of the comparison.
 */
const times = [dayjs(day(1)), undefined, dayjs(day(2))];
const scheduleId = 5;
const offer = createScheduleRequested({ targetUserId: 9, targetDates: times });
const accept = acceptScheduleRequested({ scheduleId, targetDateId: 2 });
const decline = declineScheduleRequested({ scheduleId });
const takeBack = deleteScheduleRequested({ scheduleId });
const edit = editScheduleRequested({ scheduleId, targetDates: times });
const cancel = cancelScheduleRequested({ scheduleId });
const agree = acceptCancelScheduleRequested({ scheduleId });
const joinedTimes = joinTargetDates(times);

it('writes times in English and with the zone, whatever the member reads', () => {
  // The locale is global to dayjs, so it is set back below for the tests that follow.
  dayjs.locale('ja');
  const at = new Date(2026, 11, 21, 13, 0);
  // `toString` is English in any locale and adds the zone's name in brackets, which the pattern
  // cuts off. The two empty rows leave the two commas at the end.
  expect(joinTargetDates([dayjs(at), undefined, undefined])).toBe(`${at.toString().replace(/ \(.*/, '')},,`);
  dayjs.locale('en');
});

it.each<[string, WriteAction, string, object]>([
  ['Offer', offer, create, { target_user_id: '9', target_dates: joinedTimes }],
  ['Accept', accept, change, { status: '1', user_appointment_detail_id: '2' }],
  ['Decline', decline, change, { status: '4' }],
  ['Delete', takeBack, change, { status: '5' }],
  ['Edit', edit, change, { status: '0', target_dates: joinedTimes }],
  ['Cancel', cancel, change, { status: '2' }],
  ['AcceptCancel', agree, change, { status: '3' }],
])('sends "%s" once, however often it is pressed', async (status, action, route, body) => {
  const { store, settle, get, callsTo } = await looking({ [create]: done, [change]: done });
  store.dispatch(action);
  // The second press is always a different change from the first, so it would show in the requests
  // or in the final status if it were let through.
  store.dispatch(action === decline ? accept : decline);
  expect(requestingSelector(get())).toBe(true);
  // A refresh asked for during the change must not reach the service: the count below stays at the
  // one call from `looking`.
  store.dispatch(refreshSchedule());
  await settle();
  // The screen stays as it is until it has said what was done.
  expect(callsTo(active)).toHaveLength(1);
  // For the changes that share the PATCH route, a list of exactly one body also proves that the
  // second press was not sent.
  expect(callsTo(route).map((call) => call.body)).toEqual([body]);
  expect(completionStatusSelector(get())).toBe(status);
  expect(requestingSelector(get())).toBe(false);
  // What was known about the other one holds no longer.
  expect(isWithoutScheduleSelector(9)(get())).toBe(false);
});

const mine = { user_id: 7, target_user_id: 9 };
const confirmed = { status: 'offer_confirmed' };
const otherTimes = [{ id: 3, target_date: day(6), selected: false }];

// Each row holds a name, the change, the date that the service then holds (null for none) and the
// expected status, where undefined means that the change was not made. For example, `accept` asks
// for time 2, so a date confirmed with time 1 selected is no success.
it.each<[string, WriteAction, Parameters<typeof appointment>[0] | null, string | undefined]>([
  ['the offer is there', offer, mine, 'Offer'],
  ['the other one has offered the same times', offer, {}, undefined],
  ['there is an offer of other times', offer, { ...mine, target_dates: otherTimes }, undefined],
  ['nothing is there', offer, null, undefined],
  ['the time is agreed', accept, { ...confirmed, selected: 2 }, 'Accept'],
  ['another time is agreed', accept, { ...confirmed, selected: 1 }, undefined],
  ['it was taken back', accept, { status: 'self_canceld' }, undefined],
  ['it is declined', decline, { status: 'offer_rejected' }, 'Decline'],
  ['it is taken back', takeBack, { ...mine, status: 'self_canceld' }, 'Delete'],
  ['the other one has accepted', takeBack, { ...mine, ...confirmed, selected: 1 }, undefined],
  ['the new times are there', edit, mine, 'Edit'],
  ['the other one has accepted one of them', edit, { ...mine, ...confirmed, selected: 1 }, undefined],
  ['the member has asked', cancel, { status: 'cancel_offer', cancel_offer_user_id: 7 }, 'Cancel'],
  ['the other one has asked first', cancel, { status: 'cancel_offer', cancel_offer_user_id: 9 }, undefined],
  ['it is called off', agree, { status: 'cancel_confirmed', cancel_offer_user_id: 9 }, 'AcceptCancel'],
])('after a lost answer or a refusal it looks: %s', async (_, action, held, status) => {
  // A garbled reply and a clear refusal must end alike, because the date that is held decides, not
  // the reply.
  for (const reply of [unreadable, refusal]) {
    // The mock is shared by all rows and both replies, so without this the count below would
    // include earlier alerts.
    jest.mocked(showAlert).mockClear();
    const { store, settle, get, service } = await looking({ [create]: reply, [change]: reply });
    // Set after `looking`, so the screen starts without a date and can learn of this one only
    // after the change.
    service.held = held ? appointment(held) : null;
    store.dispatch(action);
    await settle();
    expect(completionStatusSelector(get())).toBe(status);
    expect(requestingSelector(get())).toBe(false);
    expect(showAlert).toHaveBeenCalledTimes(status ? 0 : 1);
    // Without success, the screen follows what the service holds.
    if (!status) expect(scheduleSelector(get())?.id).toBe(held ? 5 : undefined);
  }
});

it('what was asked before a change says nothing after it', async () => {
  const waiting: ((to: ReturnType<typeof userAppointment>) => void)[] = [];
  let isSlow = false;
  const { store, settle, get } = await looking({
    [active]: () => (isSlow ? new Promise((resolve) => waiting.push(resolve)) : userAppointment(null)),
    [create]: done,
  });
  // Look-ups hang from here on, so the one asked for next is still open when the offer is made.
  isSlow = true;
  store.dispatch(refreshSchedule());
  await settle();
  store.dispatch(offer);
  await settle();
  // The old answer, that there is no date, arrives after the offer has succeeded. Were it
  // believed, the selector below would be true.
  waiting[0]?.(userAppointment(null));
  await settle();
  expect(waiting).toHaveLength(1);
  expect(isWithoutScheduleSelector(9)(get())).toBe(false);
});

it('names the place to look at when nobody can tell what became of it', async () => {
  // The look-up by id is as unreadable as the reply, so neither can settle the outcome.
  const { store, settle, get } = await looking({ [change]: unreadable, [byId]: unreadable });
  store.dispatch(cancel);
  await settle();
  expect(showAlert).toHaveBeenCalledWith(undefined, expect.stringContaining('Look at the chat'));
  expect(completionStatusSelector(get())).toBeUndefined();
});

it('a change that ends after its screen was left closes no other one, which sees what it has changed', async () => {
  // The empty function only fills the variable until the promise's executor, which runs at once,
  // puts `resolve` in its place.
  let answer = (_: typeof done) => {};
  const late = new Promise<typeof done>((resolve) => (answer = resolve));
  const { store, settle, get, service } = await looking({ [create]: late });
  store.dispatch(offer);
  // Stands for another screen that asks while the offer is still pending, and is told that there
  // is no date.
  store.dispatch(fetchActiveScheduleRequested(9));
  await settle();
  expect(isWithoutScheduleSelector(9)(get())).toBe(true);
  // The service holds the offer before its late reply arrives, so the refresh that follows the
  // success finds it.
  service.held = appointment(mine);
  answer(done);
  await settle();
  expect(requestingSelector(get())).toBe(false);
  // The change succeeded, yet no status is kept, since it would be told to the screen that is open
  // now.
  expect(completionStatusSelector(get())).toBeUndefined();
  expect(scheduleSelector(get())?.id).toBe(5);
});
