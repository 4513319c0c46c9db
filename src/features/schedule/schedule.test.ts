/*
 * Plays out the schedule saga against a test store with prepared replies and reads the outcome
 * through the selectors. A test signs a member in, starts `ScheduleSaga`, may dispatch what a
 * screen would, and waits with `settle` before it looks. A reply is a value, a function that is
 * asked at each call, or a promise that the test resolves late to fix the order of answers.
 * Starting the saga already asks for reminders once, so queues and counts of replies include that
 * call.
 */
import {
  foregroundValidateFailed,
  foregroundValidateRequested,
} from '@/features/foregroundValidation/actions';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Replies } from '@/store/testStore';
import { appointment, userAppointment } from '@/testing/dates';
import { keptOnPhone } from '@/testing/keptOnPhone';

import {
  fetchActiveScheduleRequested,
  fetchAppointmentsRemindRequested,
  fetchScheduleRequested,
  refreshSchedule,
  setIsVisibleAppointmentRemindsModal,
} from './actions';
import { ScheduleSaga } from './saga';
import { appointRemindsSelector, isWithoutScheduleSelector, scheduleSelector } from './selectors';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const active = 'GET /v3/users/appointments/active';
const byId = 'GET /v3/users/appointments/5';
const remind = 'GET /v3/users/appointments/remind';
type Answer = ReturnType<typeof userAppointment>;
const failure = { status: 500, body: {} };
/**
 * The default stands in only for a message that is left out. An explicit `null` goes through as it
 * is, which the row about a missing message needs.
 */
const reminders = (appointment_reminds: unknown, message: unknown = '') => ({
  body: { result: true, message, appointment_reminds },
});

function signedIn(replies: Replies) {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The test's own replies are spread last, so they replace the default, which tells of no
  // reminders.
  const test = testStore([], { [remind]: reminders({}), ...replies });
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  test.store.dispatch(fetchMyProfileSuccess({ userId: 7 } as MyProfile));
  test.run(ScheduleSaga);
  return { ...test, get: () => test.store.getState() };
}

it('shows a date only as the answer to what was asked', async () => {
  let answer: { status?: number; body: object } = failure;
  const { store, settle, get } = signedIn({
    [byId]: userAppointment(appointment()),
    // A function, so that the later change of `answer` reaches the next call to the same route.
    [active]: () => answer,
  });
  store.dispatch(fetchScheduleRequested(5));
  await settle();
  expect(scheduleSelector(get())).toMatchObject({ id: 5, offerUserId: 9, offeredUserId: 7, status: 'offer' });

  // The next one is about somebody else, and fails.
  store.dispatch(fetchActiveScheduleRequested(12));
  await settle();
  expect(get().schedule).toMatchObject({ failed: true, requesting: false });
  expect(scheduleSelector(get())).toBeUndefined();
  // A failure is not the service's word that there is no date: the selector wants `isKnown` as
  // well as an empty schedule.
  expect(isWithoutScheduleSelector(12)(get())).toBe(false);

  answer = userAppointment(null);
  store.dispatch(fetchActiveScheduleRequested(12));
  await settle();
  expect(isWithoutScheduleSelector(12)(get())).toBe(true);
  expect(isWithoutScheduleSelector(9)(get())).toBe(false);
});

// One bad field refuses the whole date: the request ends as failed and no half-read schedule is
// held. 'agreed', for one, is not among the values of `ScheduleStatus`.
it.each([
  ['an unknown status', { status: 'agreed' }],
  ['no word on who calls it off', { cancel_offer_user_id: undefined }],
  ['no times at all', { target_dates: undefined }],
])('takes no date with %s', async (_, fields) => {
  const { store, settle, get } = signedIn({ [byId]: userAppointment(appointment(fields)) });
  store.dispatch(fetchScheduleRequested(5));
  await settle();
  expect(get().schedule.failed).toBe(true);
  expect(scheduleSelector(get())).toBeUndefined();
});

it('a late answer about one member says nothing about another', async () => {
  const waiting: ((to: Answer) => void)[] = [];
  const { store, settle, get } = signedIn({
    [active]: ({ query }) =>
      query.target_user_id === '9'
        ? new Promise<Answer>((resolve) => waiting.push(resolve))
        : userAppointment(null),
  });
  store.dispatch(fetchActiveScheduleRequested(9));
  await settle();
  waiting[0]?.(userAppointment(null));
  await settle();
  // The other one has changed something, and the member goes on to somebody else.
  store.dispatch(refreshSchedule());
  await settle();
  store.dispatch(fetchActiveScheduleRequested(12));
  await settle();
  // Only a write is raced against a refresh, so the question about 12 doesn't end the one about 9.
  // Its answer still arrives, here with a real date, and can be told apart only by the question
  // that `fetchScheduleSucceeded` carries along.
  waiting[1]?.(userAppointment(appointment()));
  await settle();
  expect(scheduleSelector(get())).toBeUndefined();
  expect(isWithoutScheduleSelector(12)(get())).toBe(true);
});

it('a return to the client leaves no screen waiting for its date', async () => {
  let answer = (_: Answer) => {};
  // The promise runs its callback at once, so `answer` is already the real resolver when the
  // replies are set up.
  const late = new Promise<Answer>((resolve) => (answer = resolve));
  const { store, settle, get, callsTo } = signedIn({ [byId]: late });
  store.dispatch(fetchScheduleRequested(5));
  store.dispatch(fetchAppointmentsRemindRequested());
  await settle();
  answer(userAppointment(appointment()));
  await settle();
  expect(get().schedule).toMatchObject({ requesting: false, succeeded: true });
  // At the start, and at the return.
  expect(callsTo(remind)).toHaveLength(2);
});

it('reminds once it is known whether the members of the day go first', async () => {
  const { store, settle, get } = signedIn({ [remind]: reminders({ has_offer: true }) });
  // Dispatched before the first `settle`, because the saga looks whether a validation is running
  // only after its reply has come. A failed validation ends the wait just as a successful one
  // does.
  store.dispatch(foregroundValidateRequested());
  await settle();
  expect(appointRemindsSelector(get())).toBeUndefined();
  store.dispatch(foregroundValidateFailed());
  await settle();
  expect(appointRemindsSelector(get())).toMatchObject({ hasOffer: true });
});

it('keeps what was told once until the member has closed the card', async () => {
  // Taken one per request: the first by the start of the saga, the next two by the returns in the
  // loop, the last after the card is closed. The empty second answer must not wipe out the first,
  // so both `offerConfirmed` and `hasOffer` are held in the end.
  const news = [{ offer_confirmed: true, today_appointment_count: 1 }, {}, { has_offer: true }, {}];
  const { store, settle, get } = signedIn({ [remind]: () => reminders(news.shift()) });
  // Each return to the client asks, also while an earlier answer waits for the members of the day.
  store.dispatch(foregroundValidateRequested());
  for (let returns = 0; returns < 2; returns += 1) store.dispatch(fetchAppointmentsRemindRequested());
  await settle();
  store.dispatch(foregroundValidateFailed());
  await settle();
  expect(appointRemindsSelector(get())).toMatchObject({ offerConfirmed: true, hasOffer: true });
  store.dispatch(setIsVisibleAppointmentRemindsModal(true));
  store.dispatch(setIsVisibleAppointmentRemindsModal(false));
  store.dispatch(fetchAppointmentsRemindRequested());
  await settle();
  expect(appointRemindsSelector(get())).toEqual({});
});

it('tells after a restart what she hadn’t read before, with the dates as they are by then', async () => {
  const phone = keptOnPhone();
  // One run is one start of the app: a new store, but the same `phone`. What is kept is flushed
  // before the run ends, as the next run begins with it.
  const run = async (told: object, isRead = false) => {
    const { store, run: start, settle } = testStore([], { [remind]: reminders(told) });
    const kept = await phone.started(store);
    store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
    start(ScheduleSaga);
    await settle();
    if (isRead) store.dispatch(setIsVisibleAppointmentRemindsModal(false));
    await kept.flush();
    return appointRemindsSelector(store.getState());
  };
  await run({ offer_confirmed: true, today_appointment_count: 1 });
  // The unread confirmation outlives the restart, while the count of 1 doesn't: a count holds only
  // for the answer that brought it.
  expect(await run({})).toEqual({ offerConfirmed: true });
  // Closing the card leaves the reminders in the state, so this run still returns them. Only the
  // run after it finds nothing.
  const all = await run({ today_appointment_count: 2 }, true);
  expect(all).toMatchObject({ offerConfirmed: true, todayAppointmentCount: 2 });
  expect(await run({})).toEqual({});
});

/**
 * `toMatchObject` wants a key that is listed as `undefined` to be present, so these rows also
 * check that the field is there.
 */
const nothing = undefined;
it.each([
  ['none where there are none', reminders({}), {}],
  [
    'whatever the service tells',
    reminders({ today_appointment_count: 2, has_offer: true }),
    { todayAppointmentCount: 2, hasOffer: true, cancelOffer: nothing },
  ],
  ['that there is something, though nothing that we know', reminders({ other: 1 }), { hasOffer: nothing }],
  ['nothing without a message', reminders({ has_offer: true }, null), undefined],
  ['nothing with a wrong count', reminders({ today_appointment_count: null }), undefined],
])('asks for reminders at the start, and holds %s', async (_, reply, held) => {
  const { settle, get } = signedIn({ [remind]: reply });
  await settle();
  const found = appointRemindsSelector(get());
  // `undefined` means that the reply was refused, `{}` that there is nothing to tell. Any object
  // would match `{}`, so the count of keys below is what proves it empty.
  if (held) expect(found).toMatchObject(held);
  else expect(found).toBeUndefined();
  // All fields or none: by that a screen knows whether there is anything to tell.
  if (found) expect(Object.keys(found)).toHaveLength(Object.keys(held ?? {}).length > 0 ? 8 : 0);
});
