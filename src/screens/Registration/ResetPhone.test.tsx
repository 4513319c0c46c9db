/*
 * Checks the correction of a phone number with the real saga and a scripted answer to the resend
 * request. open stores an auth token and the number 0901 before rendering; the tests then type,
 * send, and look at the stored number, the request and the calls to goBackFrom.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setAuthToken, setPhone } from '@/features/register/actions';
import { RegisterSaga } from '@/features/register/saga';
import { goBackFrom } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';

import { ResetPhone } from './ResetPhone';

jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn() }));

const resend = 'POST /v1/users/resend_sms/';

async function open(answer: Replies[string]) {
  const run = testStore([RegisterSaga], { [resend]: answer });
  run.store.dispatch(setAuthToken('auth', 7));
  run.store.dispatch(setPhone('0901'));
  await render(
    <Provider store={run.store}>
      <ResetPhone />
    </Provider>,
  );
  // The field is found by what it shows, which is digits or nothing.
  const type = (text: string) => fireEvent.changeText(screen.getByDisplayValue(/^\d*$/), text);
  const send = async () => {
    await fireEvent.press(screen.getByRole('button', { name: 'Authentication' }));
    await act(run.settle);
  };
  return { ...run, type, send, phone: () => run.store.getState().register.phone };
}

it('sends the code to the corrected number, which counts from then on', async () => {
  const { callsTo, phone, send, type } = await open({ body: { result: true, message: '' } });
  await type('');
  await send();
  // An empty number is not sent.
  expect(callsTo(resend)).toHaveLength(0);
  await type('0902');
  // Typing alone leaves the stored number as it was.
  expect(phone()).toBe('0901');
  await send();
  expect(callsTo(resend)[0]?.body).toMatchObject({ unconfirmed_mobile_phone: '0902' });
  expect(phone()).toBe('0902');
  expect(jest.mocked(goBackFrom).mock.calls).toEqual([['ResetPhone']]);
});

it.each<[string, Replies[string], string]>([
  ['a refused number gives way to the former one', { status: 422, body: { message: 'No' } }, '0901'],
  ['a number whose answer got lost stays', { status: 502, body: '<html>' }, '0902'],
])('%s', async (_, answer, expected) => {
  const { phone, send, type } = await open(answer);
  await type('0902');
  await send();
  // A refusal with 422 brings back 0901. A 502 does not tell whether the number was taken, so 0902
  // stays.
  expect(phone()).toBe(expected);
});

it.each([
  ['stays with the reason after a refusal', { message: 'No such number', error_code: 3 }, 0],
  ['leaves once the service has dropped the registration', { message: 'Too late', error_code: 1 }, 1],
])('%s', async (_, body, left) => {
  // Nothing has to be typed first, as the field opens with 0901 and can be sent as it is.
  const { send } = await open({ status: 422, body });
  await send();
  expect(screen.getByText(body.message)).toBeOnTheScreen();
  // Both answers are 422; error_code tells them apart, with 3 staying and 1 leaving once.
  expect(goBackFrom).toHaveBeenCalledTimes(left);
});
