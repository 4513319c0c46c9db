import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { showAlert } from '@/platform/alert/alert';
import { lost, overloaded } from '@/testing/lostAnswer';
import { testStore, type Replies } from '@/store/testStore';

import {
  createCashTransferRequested,
  fetchCashTransferRequested,
  leaveCashExchange,
  resetCashExchangeAmount,
  setCashExchangeAmount,
} from './actions';
import { LiveCashExchangeSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/features/mainUserProfile/askForMyProfile', () => ({ *askForMyProfile() {} }));

const path = '/v1/users/transfer_requests';
const yes = { result: true, message: '' };
const row = {
  transfer_status: 'requested',
  fixed_at: null,
  amount: 5000,
  transaction_fee: 330,
  transfer_params: null,
};
const pending = { body: { ...yes, total_amount: 5000, user_transfer_requests: [row, { amount: 1 }] } };

function start(replies: Replies) {
  const service = testStore([LiveCashExchangeSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(setCashExchangeAmount(5000));
  return { ...service, state: () => service.store.getState().liveCashExchange };
}
beforeEach(() => jest.spyOn(console, 'error').mockReturnValue());

it('knows what is on its way, without a row that can’t be read', async () => {
  const { store, settle, state } = start({ [`GET ${path}`]: pending });
  store.dispatch(fetchCashTransferRequested());
  await settle();
  expect(state()).toMatchObject({ totalAmount: 5000, transferRequests: [{ amount: 5000, fixedAt: null }] });
});

it('asks for money once, however often it is pressed, and leads on after the member has read so', async () => {
  const { store, settle, state, callsTo } = start({ [`POST ${path}`]: { body: { ...yes, cash: 10 } } });
  const complete = jest.fn();
  store.dispatch(createCashTransferRequested(5000, complete));
  store.dispatch(createCashTransferRequested(5000, complete));
  expect(state().requesting).toBe(true);
  await settle();
  expect(callsTo(`POST ${path}`).map(({ body }) => body)).toEqual([{ amount: 5000 }]);
  expect(state()).toMatchObject({ requesting: false, tempAmount: undefined });
  expect(complete).not.toHaveBeenCalled();
  jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(complete).toHaveBeenCalledTimes(1);
});

it.each([
  ['is told', { status: 422, body: { result: false, message: 'Too much', error_code: 3 } }, 1, undefined],
  [
    'with a status of success is told',
    { body: { result: false, message: 'Too much', error_code: 3 } },
    1,
    undefined,
  ],
  ['that can’t be read leads to a look at what is pending', { body: { ...yes, cash: '10' } }, 0, 'checked'],
  ['that was lost does, too', lost, 0, 'checked'],
  ['that only tells of the service’s own trouble does, too', overloaded, 0, 'checked'],
])('an answer %s', async (_, reply, alerts, doubt) => {
  const { store, settle, state } = start({ [`POST ${path}`]: reply, [`GET ${path}`]: pending });
  store.dispatch(createCashTransferRequested(5000));
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(alerts);
  if (alerts) expect(showAlert).toHaveBeenCalledWith(undefined, 'Too much');
  expect(state()).toMatchObject({ requesting: false, doubt, tempAmount: 5000 });
  expect(state().totalAmount).toBe(doubt && 5000);
});

it('ends the doubt once she has left and seen her balance and what is pending', async () => {
  const { store, settle, state } = start({
    [`POST ${path}`]: { status: 504, body: '' },
    [`GET ${path}`]: pending,
  });
  const sees = async () => {
    store.dispatch(fetchCashTransferRequested());
    await settle();
    return state().doubt;
  };
  store.dispatch(createCashTransferRequested(5000));
  await settle();
  store.dispatch(fetchMyProfileSuccess({ cash: 10 } as MyProfile));
  expect(await sees()).toBe('checked');
  store.dispatch(leaveCashExchange());
  expect(await sees()).toBe('checked');
  store.dispatch(fetchMyProfileSuccess({ cash: 10 } as MyProfile));
  expect(state().doubt).toBeUndefined();
});

it('keeps the doubt on the last screen, also if she has left and come back, and shows there what holds by now', async () => {
  const none = { body: { ...yes, total_amount: 0, user_transfer_requests: [] } };
  const answers = [none];
  const { store, settle, state } = start({
    [`POST ${path}`]: { status: 504, body: '' },
    [`GET ${path}`]: () => answers.shift() ?? pending,
  });
  store.dispatch(createCashTransferRequested(5000));
  await settle();
  store.dispatch(leaveCashExchange());
  // Back again, she has gone on to the last look before both arrive.
  store.dispatch(setCashExchangeAmount(5000));
  // What she saw before is too old to ask for money by it.
  expect([state().doubt, state().totalAmount]).toEqual(['checking', 0]);
  store.dispatch(fetchMyProfileSuccess({ cash: 10 } as MyProfile));
  store.dispatch(fetchCashTransferRequested());
  await settle();
  expect([state().doubt, state().totalAmount]).toEqual(['checked', 5000]);
});

it('offers nothing anew while nobody can tell what became of the request, nor after another look at the amount', async () => {
  const { store, settle, state } = start({ [`POST ${path}`]: { status: 504, body: '' } });
  store.dispatch(createCashTransferRequested(5000));
  await settle();
  expect(state().doubt).toBe('failed');
  store.dispatch(resetCashExchangeAmount());
  store.dispatch(setCashExchangeAmount(5000));
  expect(state().doubt).toBe('failed');
});
