/*
 * Drives the review saga and reducer through a test store whose replies each case can set. The
 * cases follow the whole way from fetching to saving, then fetches that fail, then an outcome that
 * arrives after the questions were closed and another save was begun.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import type { ScheduleWithProfileRecord } from '@/features/scheduleList/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import {
  changeFeedbackModalVisible,
  fetchFeedbackRequested,
  resetFeedback,
  saveReviewRequested,
  setUserToBeReviewed,
} from './actions';
import { ReviewSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const ask = 'GET /v1/users/feedback';
const save = 'POST /v1/users/feedback';
const question = { title: 'Lovely?', required: true, contents: [{ id: 11, title: 'Yes', selected: false }] };
const questions = (...contents: object[]) => ({ body: { result: true, contents } });
/**
 * The id is enough: the saga only asks whether there is a partner at all.
 */
const partner = (userId: number) => ({ userId }) as ScheduleWithProfileRecord;
const refusal = { status: 422, body: { result: false, message: 'No', error_code: 7 } };

function signedIn(replies: Replies) {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The replies of a case come last, so they can take the place of the default questions.
  const test = testStore([ReviewSaga], { [ask]: questions(question), ...replies });
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return { ...test, get: () => test.store.getState().review };
}

it('asks about one partner, shows the questions and sends the answers', async () => {
  const { store, settle, get, callsTo } = signedIn({ [save]: { body: { result: true } } });
  store.dispatch(fetchFeedbackRequested(9));
  await settle();
  // Fetching alone opens nothing.
  expect(get()).toMatchObject({ feedbackContents: [question], visible: false });
  // Naming the partner is what opens them, by way of the saga.
  store.dispatch(setUserToBeReviewed(5, partner(9)));
  await settle();
  expect(get().visible).toBe(true);
  store.dispatch(saveReviewRequested({ targetUserId: 9, feedbackContentIds: [11, 21] }));
  await settle();
  // The token from the login goes in the body, and the two ids are joined into one text.
  expect(callsTo(save)[0]?.body).toEqual({
    auth_token: 'T',
    target_user_id: 9,
    feedback_content_ids: '11,21',
  });
  expect(get()).toMatchObject({ saveReviewSucceeded: true, saveReviewRequesting: false });
});

// In the first row one question is fine and the other lacks `required`: the list is checked as a
// whole, so neither is kept.
it.each([
  [
    'a question that doesn’t say whether it must be answered',
    questions(question, { title: 'x', contents: [] }),
  ],
  ['a refusal', refusal],
])('opens nothing after %s, and says so', async (_, reply) => {
  const { store, settle, get } = signedIn({ [ask]: reply });
  store.dispatch(fetchFeedbackRequested(9));
  await settle();
  expect(get().fetchReviewFailed).toBe(true);
  expect(get().feedbackContents).toBeUndefined();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

// The last value of a row is how many alerts are due.
it.each([
  ['success', { body: { result: true } }, 0],
  ['failure', refusal, 1],
])('a late %s counts for nobody else, but a failure is told', async (_, reply, alerts) => {
  const answers: ((to: typeof reply) => void)[] = [];
  // Each call waits until its resolver, collected in `answers`, is called, so the test decides
  // when a reply comes.
  const { store, settle, get } = signedIn({ [save]: () => new Promise((resolve) => answers.push(resolve)) });
  store.dispatch(saveReviewRequested({ targetUserId: 9, feedbackContentIds: [] }));
  store.dispatch(changeFeedbackModalVisible(false));
  // Drops the save for 9 from the state while its call is still open.
  store.dispatch(resetFeedback());
  store.dispatch(saveReviewRequested({ targetUserId: 12, feedbackContentIds: [] }));
  await settle();
  // Answers the save for 9 only; the one for 12 stays open.
  answers[0]?.(reply);
  await settle();
  // Still the state of the save for 12: the outcome for 9 names a save that the reducer no longer
  // holds.
  expect(get()).toMatchObject({
    saveReviewRequesting: true,
    saveReviewSucceeded: false,
    saveReviewFailed: false,
  });
  // The alert comes from the watcher and not from the state, so a late failure is told although
  // the reducer ignores it.
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});
