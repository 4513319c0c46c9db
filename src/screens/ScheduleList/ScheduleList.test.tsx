/*
 * Plays the way from a press on a past date to the saved review, with a real store and
 * `ReviewSaga` but with a service whose replies are held back. `open` renders two dates and the
 * sheet and returns the tools to press, answer and send. As a test decides when and in what order
 * replies arrive, it can show that a late one neither opens nor closes the sheet of somebody else.
 * The last two tests need no store: one follows a press into the chat, the other checks the words
 * and colours of a status.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchFeedbackSucceeded } from '@/features/review/actions';
import { ReviewSaga } from '@/features/review/saga';
import type { ScheduleWithProfileRecord } from '@/features/scheduleList/records';
import { ScheduleStatus } from '@/features/schedule/status';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore, type Call } from '@/store/testStore';
import { pressBeside } from '@/testing/pressBeside';

import { FeedbackModal } from './FeedbackModal';
import { ScheduleListItem } from './ScheduleListItem';
import { getScheduleButtonColor, getScheduleStatusText } from './scheduleStatus';
import { useFeedback } from './useFeedback';

/**
 * Holds the cleanup of the focus effect, so that a test can leave the screen by calling it. The
 * name has to begin with `mock`: Jest lifts `jest.mock` above the other code and lets its factory
 * use outer variables with that prefix.
 */
const mockScreen = { leave: () => {} };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Runs the effect at each render instead of on focus, and keeps the latest cleanup without
  // calling the one before.
  useFocusEffect: (effect: () => () => void) => void (mockScreen.leave = effect()),
}));
jest.mock('@/components/Toast/Toast', () => jest.requireActual('@/testing/lastingToast'));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

/**
 * The id differs from `userId`, 80 for member 8, so that mixing up the two would show.
 */
const date = (userId: number) =>
  ({
    id: userId * 10,
    userId,
    name: `Member ${userId}`,
    targetDates: [],
    isPast: true,
  }) as unknown as ScheduleWithProfileRecord;

/**
 * Both rows share one `useFeedback`, so a press on the second replaces what the first was waiting
 * for.
 */
function PastDates() {
  const { ask, waitingId } = useFeedback();
  return (
    <>
      {[date(8), date(9)].map((item) => (
        <ScheduleListItem key={item.id} item={item} isWaiting={item.id === waitingId} onFeedback={ask} />
      ))}
      <FeedbackModal />
    </>
  );
}

/**
 * With `selected` true the required question counts as answered from the start, and a test can
 * send at once.
 */
const questions = (id: number, selected: boolean) => ({
  body: {
    result: true,
    contents: [{ title: `About ${id}?`, required: true, contents: [{ id, title: `Yes, ${id}`, selected }] }],
  },
});

type Reply = { status?: number; body: object };

/** Each call waits until it is answered. */
async function open() {
  // GET and POST go into one list in the order of their arrival, so an index in a test is the
  // place among all calls.
  const waiting: { call: Call; answer: (reply: Reply) => void }[] = [];
  const hold = (call: Call) => new Promise<Reply>((answer) => waiting.push({ call, answer }));
  const service = testStore([ReviewSaga], {
    'GET /v1/users/feedback': hold,
    'POST /v1/users/feedback': hold,
  });
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  await render(
    <Provider store={service.store}>
      <PastDates />
    </Provider>,
  );
  // Half a second of real time, inside `act`, for the saga, the renders and the timers to settle.
  const pass = () => act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  return {
    pass,
    dispatch: service.store.dispatch,
    call: (index: number) => waiting[index]?.call,
    answer: async (index: number, reply: Reply) => {
      waiting[index]?.answer(reply);
      await pass();
    },
    rate: (userId: number) => fireEvent.press(screen.getByRole('button', { name: `Rate, Member ${userId}` })),
    // The alert is a mock that shows nothing, so its second button, the one that sends, is pressed
    // by calling its `onPress`.
    async send() {
      await fireEvent.press(screen.getByRole('button', { name: 'Send' }));
      await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
    },
  };
}

it('asks about the partner of the last press, and saves the answers for them', async () => {
  const { rate, answer, send, call } = await open();
  await rate(8);
  await rate(9);
  // The reply about member 8 comes after the press for member 9 and must not open the sheet.
  await answer(0, questions(8, true));
  expect(screen.queryByText(/^How was your date/)).toBeNull();
  await answer(1, questions(9, false));
  expect(screen.getByText('How was your date with Member 9?')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
  await fireEvent.press(screen.getByRole('radio', { name: 'Yes, 9' }));
  await send();
  // The two requests for questions have the indexes 0 and 1, so the saving is call 2.
  expect(call(2)?.body).toMatchObject({ target_user_id: 9, feedback_content_ids: '9' });
});

it('forgets whom it waited for when the questions don’t come, and says so', async () => {
  const { rate, answer } = await open();
  await rate(8);
  await answer(0, { status: 500, body: {} });
  // The exact count relies on mocks being cleared between tests, as the test before this one
  // raises an alert too.
  expect(showAlert).toHaveBeenCalledTimes(1);
  await rate(9);
  await answer(1, questions(9, true));
  expect(screen.getByText('How was your date with Member 9?')).toBeTruthy();
});

it('opens nothing over the screen to which the member has gone on', async () => {
  const { rate, answer } = await open();
  await rate(8);
  // Leaves while the questions are still on their way; the reply below then finds nobody waiting.
  await act(async () => mockScreen.leave());
  await answer(0, questions(8, true));
  expect(screen.queryByText(/^How was your date/)).toBeNull();
});

it('questions that were left from before don’t open about somebody else', async () => {
  const { rate, dispatch } = await open();
  // Puts questions into the store without a press. The request for member 9 stays unanswered here,
  // so an open sheet could come from these old questions alone.
  await act(async () => dispatch(fetchFeedbackSucceeded([])));
  await rate(9);
  expect(screen.queryByText(/^How was your date/)).toBeNull();
});

it('answers that arrive after the sheet was closed leave the next one open', async () => {
  const { rate, answer, send, pass } = await open();
  await rate(8);
  await answer(0, questions(8, true));
  await send();
  await pressBeside();
  await pass();
  expect(screen.queryByText(/^How was your date/)).toBeNull();
  await rate(9);
  // Call 1 is the saving for member 8 and call 2 the questions about member 9. They are answered
  // in reverse, so the success arrives when the next sheet is already open.
  await answer(2, questions(9, true));
  await answer(1, { body: { result: true } });
  expect(screen.queryByText('Thank you!')).toBeNull();
  expect(screen.getByText('How was your date with Member 9?')).toBeTruthy();
});

it('tells the chat who has left the service: whom it can’t ask about can still be reported there', async () => {
  // Rendered without a `Provider`: the row has to work from its props alone.
  await render(<ScheduleListItem item={{ ...date(8), isDeletedUser: true }} onFeedback={jest.fn()} />);
  await fireEvent.press(screen.getByRole('button', { name: /^Member 8/ }));
  expect(jest.mocked(navigateTo).mock.lastCall).toMatchObject(['Chat', { userId: 8, isDeletedUser: true }]);
});

const [me, partner] = [7, 9];
it.each([
  ['offer', partner, null, 'Offer sent', 'quorelPink'],
  ['offer', me, null, 'Choose a time', 'quorelPink'],
  ['offer_confirmed', me, null, 'Set', 'quorelPurple'],
  ['cancel_offer', me, me, 'Cancel asked', 'placeholder'],
  ['cancel_offer', me, partner, 'Wants to cancel', 'placeholder'],
  ['cancel_confirmed', me, partner, '', undefined],
] as const)('a date that is "%s" (to %s, called off by %s) reads "%s"', (status, to, by, text, color) => {
  // The one who offers is whichever of the two the offer isn't addressed to.
  const schedule = {
    status,
    offeredUserId: to,
    offerUserId: to === me ? partner : me,
    cancelOfferUserId: by,
  };
  const listed = { userId: partner, schedule };
  // Ties the plain strings of the table to `ScheduleStatus`: if a value there changes, the row
  // fails instead of testing a status that no longer exists.
  expect(Object.values(ScheduleStatus)).toContain(status);
  expect([getScheduleStatusText(listed), getScheduleButtonColor(listed)]).toEqual([text, color]);
});
