import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RequestSaga } from '@/features/ageCertification/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import { AgeCertification } from './AgeCertification';
import { askToChangeBirthday } from './askToChangeBirthday';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/components/IdentityVerificationCameraModal/IdentityVerificationCameraModal', () => ({
  IdentityVerificationCameraModal: () => null,
}));

const path = 'GET /v1/users/age_certification';

async function open(reply: Replies[string]) {
  const test = testStore([RequestSaga], { [path]: reply });
  test.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  await render(
    <Provider store={test.store}>
      <AgeCertification />
    </Provider>,
  );
  await act(test.settle);
  return test;
}

const status = (age_certified_status: string) => ({ body: { result: true, age_certified_status } });

it.each([
  ['blanked', 'Photograph a document'],
  ['rejected', 'Photograph a document'],
  ['pending', 'We’re checking your document'],
  ['reserve', 'We’re checking your document'],
  ['accepted', 'Your age is confirmed'],
])('a document that is "%s" shows "%s"', async (value, text) => {
  await open(status(value));
  screen.getByText(text);
});

it('can be asked for again when the status was lost', async () => {
  const replies = [{ status: 503, body: {} }, status('accepted')];
  const { settle } = await open(() => replies.shift()!);
  await fireEvent.press(screen.getByText('Try again'));
  await act(settle);
  screen.getByText('Your age is confirmed');
});

it.each([
  ['a confirmed age', { ageConfirmedAt: '2026-02-10' }, /has been confirmed/, false],
  ['the same day', { birthday: '1996-02-29' }, /that you have already/, false],
  ['another day', { birthday: '1996-02-28' }, /^Change your date of birth/, true],
])('a birthday with %s is changed only if it may be', (_, profile, text, canChange) => {
  const change = jest.fn();
  askToChangeBirthday('1996-02-29', profile, change);
  const [title, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(title).toMatch(text);
  buttons.forEach(({ onPress }) => onPress?.());
  expect(change).toHaveBeenCalledTimes(canChange ? 1 : 0);
});
