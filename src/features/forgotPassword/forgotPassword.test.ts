import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import { forgotPasswordRequested } from './actions';
import { ForgotPasswordSaga } from './saga';
import { isForgotPasswordFailedSelector, isUnknownMemberSelector, requestingSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const route = 'POST /v1/users/forgot_password/';

async function ask(replies: Replies, identifier = '090-1111') {
  const { store, calls, settle } = testStore([ForgotPasswordSaga], replies);
  store.dispatch(forgotPasswordRequested(identifier));
  expect(requestingSelector(store.getState())).toBe(true);
  await settle();
  expect(requestingSelector(store.getState())).toBe(false);
  return { state: store.getState(), calls };
}

it.each([
  ['a@b', { email: 'a@b' }],
  ['+81 90-1', { mobile_phone: '+81 90-1' }],
])('asks for a link to %s', async (identifier, body) => {
  const { state, calls } = await ask({ [route]: { status: 201, body: 'anything' } }, identifier);
  expect(calls).toEqual([{ route, query: {}, body }]);
  expect(isForgotPasswordFailedSelector(state)).toBe(false);
  expect(showAlert).toHaveBeenCalledWith('Sent', expect.anything(), [{ text: 'OK' }], { cancelable: false });
});

it.each([
  ['refuses with a status', { [route]: { status: 422, body: {} } }, true],
  ['refuses in its envelope', { [route]: { body: { result: false, message: 'No' } } }, true],
  ['can’t be reached', {}, false],
  ['waited too long', { [route]: { status: 408, body: '' } }, false],
  [
    'gets too many calls',
    { [route]: { status: 429, body: { result: false, message: '', error_code: 3 } } },
    false,
  ],
  ['is overloaded', { [route]: { status: 503, body: { result: false, message: 'Busy' } } }, false],
])('knows whether there is no such member when the service %s', async (_, replies: Replies, isUnknown) => {
  const { state } = await ask(replies);
  expect(isForgotPasswordFailedSelector(state)).toBe(true);
  expect(isUnknownMemberSelector(state)).toBe(isUnknown);
  expect(showAlert).not.toHaveBeenCalledWith('Sent', expect.anything(), expect.anything(), expect.anything());
});
