/*
 * Runs the reminder modal together with the hook that checks appointments, on a real store and a
 * fake clock. Tests dispatch what the service would answer, let time pass, and look at what is on
 * the screen. They cover when the modal opens, what it holds back for, the order of the news, and
 * the way to the list of dates. Navigation is mocked, so only the call to it is checked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { finishDailyPickup, foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { fetchAppointmentsRemindSucceeded } from '@/features/schedule/actions';
import type { AppointmentReminds } from '@/features/schedule/records';
import { fetchScheduleListRequested, fetchScheduleListSucceeded } from '@/features/scheduleList/actions';
import { useCheckAppointments } from '@/features/schedule/useCheckAppointments';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { AppointmentRemindsModal } from './AppointmentRemindsModal';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * Moves the fake clock on by half a second inside act, so that fades and the callbacks after them
 * can run before the next check.
 */
const passTime = () => act(() => jest.advanceTimersByTimeAsync(500));

/**
 * The modal by itself only ever turns its visibility off; the hook is mounted beside it to take
 * part in the opening.
 */
function Client() {
  useCheckAppointments();
  return <AppointmentRemindsModal />;
}

async function open() {
  const { store, actionTypes } = testStore([]);
  await render(
    <Provider store={store}>
      <Client />
    </Provider>,
  );
  const dispatch = async (...actions: Parameters<typeof store.dispatch>[0][]) => {
    // All actions of one call go out in the same act, so a sign-in brings the login and the
    // profile together.
    await act(async () => actions.forEach((action) => store.dispatch(action)));
    await passTime();
  };
  return {
    dispatch,
    // Counts over the whole life of the store, so a test compares totals.
    refreshes: () => actionTypes().filter((type) => type === 'RefreshScheduleList').length,
    signIn: () =>
      dispatch(
        loginSucceeded('T', { id: 7 } as PersonalInfo),
        fetchMyProfileSuccess({ userId: 7 } as MyProfile),
      ),
    remind: (reminds: AppointmentReminds) => dispatch(fetchAppointmentsRemindSucceeded(reminds)),
  };
}
/**
 * The title stands for the whole card.
 */
const isOpen = () => screen.queryByText('Your dates') !== null;

it('opens each time that there is something to tell, once the member is signed in', async () => {
  const { signIn, remind } = await open();
  await remind({ todayAppointmentCount: 0 });
  // The reminders are in the store but nobody is signed in, so the modal stays shut until signIn.
  expect(isOpen()).toBe(false);
  await signIn();
  // Both counts read 0: today's was sent as 0, tomorrow's wasn't sent and falls back to it.
  expect(screen.getByRole('button', { name: 'Today, 0' })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Tomorrow, 0' })).toBeTruthy();
  expect(screen.queryByText('What is new')).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await passTime();
  expect(isOpen()).toBe(false);
  // An empty answer tells nothing and opens nothing, whereas a count of 0 in the next one does
  // open the modal.
  await remind({});
  expect(isOpen()).toBe(false);
  await remind({ todayAppointmentCount: 0 });
  expect(isOpen()).toBe(true);
  // Closing by the cross must not lead to the list.
  expect(navigateTo).not.toHaveBeenCalled();
});

it('waits for the members of the day, tells what has happened in its order, and leads to the dates', async () => {
  const { signIn, remind, dispatch, refreshes } = await open();
  await signIn();
  // Members of the day are now waiting, which holds the modal back although there is news.
  await dispatch(foregroundValidateSucceeded({ dailyPickup: true } as ForegroundValidateSuccess));
  await remind({ cancelConfirmed: true, hasOffer: true, cancelOffer: true, offerRejected: false });
  expect(isOpen()).toBe(false);
  await dispatch(finishDailyPickup());
  // The flags were sent in another order, with cancelConfirmed first; offerRejected was false and
  // must not appear.
  const events = ['Someone wants to cancel', 'An offer awaits your answer', 'A date was called off'];
  // Matches come back in the order of the tree, so comparing the arrays checks the order on the
  // screen as well.
  const told = screen.getAllByText(new RegExp(events.join('|'))).map(({ props }) => props.children);
  expect(told).toEqual(events);
  await fireEvent.press(screen.getByText('See all dates'));
  // Navigation happens only once the modal has gone, so time has to pass before the check.
  await passTime();
  expect(navigateTo).toHaveBeenCalledWith('ScheduleList');
  // The list has never been fetched, so there is nothing to refresh.
  expect(refreshes()).toBe(0);

  // The list is open and older than what comes now.
  const nobody = { rows: [], sent: 0 };
  // An empty page is enough: what counts is that the list has been fetched.
  const page = { futureList: nobody, pastList: nobody, displayCount: 20 };
  await dispatch(fetchScheduleListRequested(), fetchScheduleListSucceeded(page));
  await remind({ hasOffer: true });
  await fireEvent.press(screen.getByText('See all dates'));
  await passTime();
  expect(refreshes()).toBe(1);
});
