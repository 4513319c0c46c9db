import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Replies } from '@/store/testStore';
import { lost } from '@/testing/lostAnswer';

import { clearUpdateEmailState, fetchRegistrationRequested, updateEmailRequested } from './actions';
import { SettingEmailSaga } from './saga';
import { isSavingSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const read = 'GET /v1/users/get_registration';
const write = 'POST /v2/users/update_registration';
const counts = Object.fromEntries(
  [
    'incomming_relations_count',
    'within_month_incomming_relation_count',
    'within_week_incomming_relation_count',
    'incomming_matches_count',
    'incomming_favorites_count',
    'outcomming_relations_count',
    'outcomming_matches_count',
    'outcomming_favorites_count',
  ].map((name) => [name, 0]),
);
const registration = {
  ...counts,
  result: true,
  message: null,
  email: 'a@b',
  name: 'Aoi',
  itu_code: '81',
  mobile_phone: null,
  auth_token: 'T',
  confirmed: true,
  sms_confirmed: true,
};

function start(replies: Replies) {
  const test = testStore([SettingEmailSaga], replies);
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return { ...test, slice: () => test.store.getState().settingEmail };
}

it('reads the address that the service knows, and keeps it when the next reading fails', async () => {
  const replies: Replies = { [read]: { body: registration } };
  const { store, settle, slice } = start(replies);
  store.dispatch(fetchRegistrationRequested());
  await settle();
  expect(slice()).toMatchObject({ email: 'a@b', fetchMessagesState: 'FetchRegistrationSucceeded' });
  replies[read] = { status: 503, body: {} };
  store.dispatch(fetchRegistrationRequested());
  await settle();
  expect(slice()).toMatchObject({ email: 'a@b', fetchMessagesState: 'FetchRegistrationFailed' });
});

it('opens with the address that was saved last, also when it can’t be read again by then', async () => {
  const replies: Replies = {
    [read]: { body: registration },
    [write]: { body: { result: true, message: '' } },
  };
  const { store, settle, slice } = start(replies);
  store.dispatch(fetchRegistrationRequested());
  await settle();
  replies[read] = { body: { ...registration, email: 'new@b' } };
  store.dispatch(updateEmailRequested({ email: 'new@b' }));
  await settle();
  delete replies[read];
  store.dispatch(fetchRegistrationRequested());
  await settle();
  expect(slice().email).toBe('new@b');
});

it.each([
  ['UpdateEmailSucceeded', 'Saved', { [write]: { body: { result: true, message: 'Saved' } } }],
  ['UpdateEmailFailed', 'Taken', { [write]: { body: { result: false, message: 'Taken', error_code: 3 } } }],
  ['UpdateEmailFailed', 'Bad', { [write]: { status: 422, body: { message: 'Bad' } } }],
  [
    'UpdateEmailFailed',
    'Please check your connection and try again.',
    { [read]: { body: { ...registration, email: 'old@b' } } },
  ],
])('ends in %s with the text "%s"', async (stage, message, replies: Replies) => {
  const { store, calls, settle, slice } = start(replies);
  store.dispatch(updateEmailRequested({ email: ' a@b' }));
  await settle();
  expect(calls[0]?.body).toEqual({ auth_token: 'T', email: ' a@b' });
  expect(slice()).toMatchObject({ updateEmailState: stage, message });
  store.dispatch(clearUpdateEmailState());
  expect(slice().updateEmailState).toBeUndefined();
});

it('tells an address whose answer was lost as saved, once the service holds it', async () => {
  const { store, settle, slice } = start({
    [read]: { body: { ...registration, email: 'new@b' } },
    [write]: lost,
  });
  store.dispatch(updateEmailRequested({ email: 'new@b' }));
  await settle();
  expect(slice()).toMatchObject({ updateEmailState: 'UpdateEmailSucceeded', message: 'Saved' });
});

it('takes no second address while one is on its way, even when the member left and came back', async () => {
  const { store, callsTo, settle } = start({ [write]: new Promise(() => {}) });
  store.dispatch(updateEmailRequested({ email: 'first@b' }));
  await settle();
  store.dispatch(clearUpdateEmailState());
  expect(isSavingSelector(store.getState())).toBe(true);
  store.dispatch(updateEmailRequested({ email: 'second@b' }));
  await settle();
  expect(callsTo(write)).toHaveLength(1);
});
