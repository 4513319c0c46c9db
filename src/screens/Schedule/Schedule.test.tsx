import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { refreshSchedule } from '@/features/schedule/actions';
import { ScheduleSaga } from '@/features/schedule/saga';
import { SchedulePostSaga } from '@/features/schedulePost/saga';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { testStore, type Replies } from '@/store/testStore';
import { appointment, day, userAppointment } from '@/testing/dates';

import { Schedule } from './Schedule';

jest.mock('@/components/List/List', () => jest.requireActual('@/testing/wholeList'));
jest.mock('@/components/Toast/Toast', () => jest.requireActual('@/testing/lastingToast'));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const active = 'GET /v3/users/appointments/active';
const byId = 'GET /v3/users/appointments/5';
const create = 'POST /v3/users/appointments';
const change = 'PATCH /v3/users/appointments/5';
const done = { body: { result: true } };
const refusal = { status: 422, body: { result: false, message: 'Too late', error_code: 7 } };

type Params = ScreenProps<'Schedule'>['route']['params'];

/** The member 7 opens the date with member 9. `at` moves the clock. */
async function open(held: () => unknown, replies: Replies = {}, params: Params = { targetUserId: 9 }) {
  const answer = () => userAppointment(held());
  const service = testStore([ScheduleSaga, SchedulePostSaga], {
    [active]: answer,
    [byId]: answer,
    ...replies,
  });
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  let now = dayjs().hour(14).minute(5);
  const view = (given: Params) => (
    <Provider store={service.store}>
      <Schedule route={{ params: given } as ScreenProps<'Schedule'>['route']} clock={() => now} />
    </Provider>
  );
  const { rerender } = await render(view(params));
  await act(service.settle);
  return {
    ...service,
    reopen: (given: Params) => rerender(view(given)),
    at: (time: dayjs.Dayjs) => (now = time),
    async press(name: string | RegExp, role: 'button' | 'radio' = 'button') {
      await fireEvent.press(screen.getByRole(role, { name }));
      await act(service.settle);
    },
  };
}
const button = (name: string | RegExp) => screen.getByRole('button', { name });

it('never shows the date with one member as that with another', async () => {
  let isBroken = false;
  const { reopen, press, settle } = await open(
    () => appointment({ status: 'offer_confirmed', selected: 1 }),
    {
      [active]: () =>
        isBroken
          ? { status: 500, body: {} }
          : userAppointment(appointment({ status: 'offer_confirmed', selected: 1 })),
    },
  );
  expect(screen.getByText('Your date is set!')).toBeTruthy();
  isBroken = true;
  await reopen({ targetUserId: 12 });
  expect(screen.queryByText('Your date is set!')).toBeNull();
  await act(settle);
  expect(screen.queryByText('Your date is set!')).toBeNull();
  isBroken = false;
  await press('Try again');
  expect(screen.getByText('Your date is set!')).toBeTruthy();
});

it('shows nobody else’s date for a moment before it has asked', async () => {
  const { store } = await open(() => appointment({ status: 'offer_confirmed', selected: 1 }));
  const unasked = { ...store, dispatch: <A,>(action: A) => action };
  const route = { params: { targetUserId: 12 } } as ScreenProps<'Schedule'>['route'];
  await render(
    <Provider store={unasked}>
      <Schedule route={route} />
    </Provider>,
  );
  expect(screen.queryByText('Your date is set!')).toBeNull();
});

it('offers the times that were entered, once', async () => {
  const { press, callsTo } = await open(() => null, { [create]: done });
  expect(button('Send these times')).toBeDisabled();
  expect(button('One option fewer')).toBeDisabled();
  await press('Option 2');
  await press('Done');
  await press('One more option');
  await press('Send these times');
  const today = dayjs().hour(15).minute(0).second(0).locale('en').format('ddd MMM DD YYYY HH:mm:ss');
  expect(callsTo(create)[0]?.body).toEqual({
    target_user_id: '9',
    target_dates: expect.stringMatching(new RegExp(`^,${today} GMT[+-]\\d{4},,$`)),
  });
  expect(screen.getByText('Sent')).toBeTruthy();
  // Until the screen has left, nothing can be pressed that would undo it.
  expect(button('Send these times')).toBeDisabled();
  expect(goBackFrom).not.toHaveBeenCalled();
  await fireEvent(screen.getByText('Sent'), 'layout');
  expect(goBackFrom).toHaveBeenCalledWith('Schedule');
});

it('marks the time that it would store, and stores none where the day has none left', async () => {
  const { press, at } = await open(() => null);
  const today = dayjs().format('M/D(ddd)');
  await press('Option 1');
  await press(dayjs().add(1, 'day').format('M/D(ddd)'), 'radio');
  await press('9:15', 'radio');
  await press(today, 'radio');
  expect(screen.getByRole('radio', { name: '15:00' })).toBeChecked();
  at(dayjs().hour(23).minute(10));
  await press(today, 'radio');
  expect(screen.getByText('No time left today. Choose another day.')).toBeTruthy();
  expect(button('Done')).toBeDisabled();
});

it('keeps what was entered after a failure, and follows the other one who was quicker', async () => {
  let held: unknown = null;
  const { press } = await open(() => held, { [create]: refusal });
  await press('Option 1');
  await press('Done');
  await press('Send these times');
  expect(showAlert).toHaveBeenCalledWith(undefined, 'Too late');
  expect(button(/^Option 1, /)).toBeTruthy();
  held = appointment();
  await press('Send these times');
  expect(screen.getByText('Which time suits you?')).toBeTruthy();
});

it('keeps the chosen times of a screen that was taken away, unless the offer has changed elsewhere', async () => {
  let held: unknown = null;
  const { press, reopen, settle } = await open(() => held);
  const options = () => screen.getAllByRole('button', { name: /^Option \d/ }).length;
  const comeBack = async () => {
    for (const targetUserId of [12, 9]) {
      await reopen({ targetUserId });
      await act(settle);
    }
  };
  await press('Option 1');
  await press('Done');
  await comeBack();
  expect(button(/^Option 1, /)).toBeTruthy();

  const mine = { user_id: 7, target_user_id: 9 };
  held = appointment(mine);
  await comeBack();
  await press('One more option');
  await comeBack();
  expect(options()).toBe(3);
  held = appointment({ ...mine, target_dates: [{ id: 3, target_date: day(3), selected: false }] });
  await comeBack();
  expect(options()).toBe(1);
});

it('changes an offer of any length, and forgets the rows that are taken away', async () => {
  const mine = { user_id: 7, target_user_id: 9 };
  const { press, callsTo } = await open(() => appointment(mine), { [change]: done });
  expect(screen.getAllByRole('button', { name: /^Option \d/ })).toHaveLength(2);
  expect(button('One option fewer')).toBeDisabled();
  await press('One more option');
  await press('One more option');
  await press('Clear option 1');
  await press('One option fewer');
  await press('Send changes');
  expect(callsTo(change)[0]?.body).toEqual({ status: '0', target_dates: expect.stringMatching(/^,[^,]+,$/) });
});

it('nobody agrees on a time that is over, also when it passes meanwhile', async () => {
  const times = [
    { id: 1, target_date: day(-1), selected: false },
    { id: 2, target_date: day(1), selected: false },
  ];
  const { press, at, callsTo } = await open(() => appointment({ target_dates: times }), { [change]: done });
  expect(screen.getByRole('radio', { name: /, Over$/ })).toBeDisabled();
  expect(button('Meet then')).toBeDisabled();
  await press(/\d$/, 'radio');
  at(dayjs().add(3, 'day'));
  await press('Meet then');
  expect(callsTo(change)).toEqual([]);
  expect(button('Meet then')).toBeDisabled();
  expect(screen.getAllByRole('radio', { name: /, Over$/ })).toHaveLength(2);
  // The offer can still be declined.
  await press('None suits me');
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
  expect(callsTo(change)[0]?.body).toEqual({ status: '4' });
});

it('forgets the choice of a time that the other one has changed', async () => {
  let days = [1, 2];
  const { press, store, settle } = await open(() =>
    appointment({
      target_dates: days.map((after, id) => ({ id, target_date: day(after), selected: false })),
    }),
  );
  const choose = () => press(dayjs(day(1)).format('YYYY-MM-DD HH:mm'), 'radio');
  const change = async (to: number[]) => {
    days = to;
    store.dispatch(refreshSchedule());
    await act(settle);
  };
  await choose();
  await change([1, 3]);
  expect(button('Meet then')).toBeEnabled();
  await change([4, 3]);
  expect(button('Meet then')).toBeDisabled();
});

it.each<[string, object, string, string | undefined]>([
  ['agreed', { status: 'offer_confirmed' }, 'Ask to call it off', '2'],
  [
    'to be called off by the other one',
    { status: 'cancel_offer', cancel_offer_user_id: 9 },
    'Agree to call it off',
    '3',
  ],
  ['to be called off by the member', { status: 'cancel_offer', cancel_offer_user_id: 7 }, 'Close', undefined],
  ['called off', { status: 'cancel_confirmed' }, 'Close', undefined],
])('a date that is %s', async (_, fields, name, status) => {
  const { press, callsTo } = await open(() => appointment({ ...fields, selected: 2 }), { [change]: done });
  expect(screen.getByText(dayjs(day(2)).format('YYYY-MM-DD (ddd)'))).toBeTruthy();
  await press(name);
  if (status === '2') {
    expect(callsTo(change)).toEqual([]);
    await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
  }
  expect(callsTo(change).map(({ body }) => body)).toEqual(status ? [{ status }] : []);
  expect(goBackFrom).toHaveBeenCalledTimes(status ? 0 : 1);
});

it('says that a date is gone, and offers none to nobody', async () => {
  const { press } = await open(() => null, {}, { scheduleId: 5 });
  expect(screen.getByText('This date is no longer here')).toBeTruthy();
  await press('Close');
  expect(goBackFrom).toHaveBeenCalledWith('Schedule');
});
