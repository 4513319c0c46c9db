import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  fetchBankAccountSucceeded,
  selectBankSetting,
  updateBankAccountFailed,
  updateBankAccountRequested,
} from '@/features/editBank/actions';
import type { BankAccount } from '@/features/editBank/records';
import { EditBankSaga } from '@/features/editBank/saga';
import {
  checkCashTransfer,
  createCashTransferRequested,
  fetchLiveInfoSucceeded,
  setCashExchangeAmount,
} from '@/features/liveCashExchange/actions';
import type { LiveInfoAgora, LiveInfoTransferRequest } from '@/features/liveCashExchange/records';
import { LiveCashExchangeSaga } from '@/features/liveCashExchange/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { showAlert } from '@/platform/alert/alert';
import { closeRoute, navigateTo } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';

import { EditBank } from './bank/EditBank';
import { ExchangeConfirm } from './ExchangeConfirm';
import { ExchangeInput } from './ExchangeInput';
import { LiveCashExchange } from './LiveCashExchange';

let mockIsInFront = true;

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual<typeof import('react')>('react').useEffect,
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => mockIsInFront }),
}));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn(), closeRoute: jest.fn() }));

const account: BankAccount = {
  bankCode: '0712',
  bankName: 'Asagiri',
  branchCode: '127',
  branchName: 'Shinjuku',
  accountType: 1,
  accountName: 'Ordinary',
  accountNumber: '0012345',
  firstName: 'Misaki',
  lastName: 'Sato',
};
const opened = () => jest.mocked(navigateTo).mock.lastCall?.[0];

const terms = { amountLowerLimit: 1000, transactionFee: 330 } as LiveInfoTransferRequest;

async function open(screenOf: typeof LiveCashExchange, me: Partial<MyProfile> = {}, replies: Replies = {}) {
  const service = testStore([EditBankSaga, LiveCashExchangeSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(fetchMyProfileSuccess({ cash: 5000, selfConfirmedAt: null, ...me } as MyProfile));
  const Screen = screenOf;
  const show = () =>
    render(
      <Provider store={service.store}>
        <Screen />
      </Provider>,
    );
  await show();
  await act(service.settle);
  const dispatch = (action: Parameters<typeof service.store.dispatch>[0]) =>
    act(async () => void service.store.dispatch(action));
  return { ...service, dispatch, show };
}

it('asks nobody for an account that may be there already', async () => {
  const { dispatch } = await open(LiveCashExchange);
  expect(screen.getByText('Your bank account couldn’t be loaded.')).toBeTruthy();
  expect(screen.queryByText('Add')).toBeNull();
  await dispatch(fetchBankAccountSucceeded(null));
  await fireEvent.press(screen.getByText('Add'));
  expect(opened()).toBe('EditBankList');
  await fireEvent.press(screen.getByText('Request a payment'));
  expect(opened()).toBe('EditBankList');
});

it('leads back to the form of a first account, with all that she had typed', async () => {
  const { store, dispatch } = await open(LiveCashExchange);
  await dispatch(fetchBankAccountSucceeded(null));
  await dispatch(selectBankSetting(account));
  await fireEvent.press(screen.getByText('Add'));
  expect(opened()).toBe('EditBank');
  expect(store.getState().editBank.tempAccount).toEqual(account);
});

it('leads on with an account and a proved identity, and to the proof without one', async () => {
  const { dispatch } = await open(LiveCashExchange);
  await dispatch(fetchBankAccountSucceeded(account));
  await fireEvent.press(screen.getByText('Request a payment'));
  await fireEvent.press(screen.getByText('Verify identity'));
  expect(opened()).toBe('SelfCertificationFemaleNavigator');
  await dispatch(fetchMyProfileSuccess({ cash: 5000, selfConfirmedAt: '2026' } as MyProfile));
  await fireEvent.press(screen.getByText('Request a payment'));
  expect(opened()).toBe('LiveCashExchangeInput');
});

it('has no doubt left about a lost request once she has come back and seen her balance', async () => {
  const transfers = { result: true, message: '', total_amount: 0, user_transfer_requests: [] };
  const { store, dispatch, settle, show } = await open(
    LiveCashExchange,
    {},
    { 'GET /v1/users/transfer_requests': { body: transfers } },
  );
  await dispatch(checkCashTransfer());
  await act(settle);
  await screen.unmount();
  expect(store.getState().liveCashExchange.doubt).toBeDefined();
  await show();
  await dispatch(fetchMyProfileSuccess({ cash: 5000 } as MyProfile));
  await act(settle);
  expect(store.getState().liveCashExchange.doubt).toBeUndefined();
});

it.each([
  ['leads from the exchange to her lives', true, ['PreLiveExplanation']],
  ['leaves her where she has gone since', false, []],
])('the word that a request has arrived %s', async (_, isStillThere, places) => {
  const { dispatch, settle, show } = await open(
    ExchangeConfirm,
    {},
    {
      'POST /v1/users/transfer_requests': { body: { result: true, message: '', cash: 3000 } },
      'POST /v1/users/bank_account': new Promise(() => {}),
    },
  );
  await dispatch(fetchLiveInfoSucceeded({} as LiveInfoAgora, terms));
  await dispatch(setCashExchangeAmount(2000));
  await screen.unmount();
  await show();
  const request = screen.getByRole('button', { name: 'Request' });
  expect(request).toBeDisabled();
  await dispatch(fetchBankAccountSucceeded(account));
  await dispatch(updateBankAccountRequested('0712', '127', 1, '7', 'Misaki', 'Sato'));
  expect(request).toBeDisabled();
  // Now she sees where it goes.
  await dispatch(updateBankAccountFailed());
  await fireEvent.press(screen.getByText('Request'));
  await act(settle);
  mockIsInFront = isStillThere;
  jest.mocked(navigateTo).mockClear();
  const [title, , [ok] = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(title).toBe('Your request has arrived');
  ok?.onPress?.();
  expect(jest.mocked(navigateTo).mock.calls.flat()).toEqual(places);
});

it('leads to no second request while one is under way: the first one’s success would count for it', async () => {
  const { dispatch } = await open(
    ExchangeInput,
    {},
    { 'POST /v1/users/transfer_requests': new Promise(() => {}) },
  );
  await dispatch(fetchLiveInfoSucceeded({} as LiveInfoAgora, terms));
  await fireEvent.changeText(screen.getByTestId('CashAmountInput'), '2000');
  const next = screen.getByRole('button', { name: 'Next' });
  expect(next).toBeEnabled();
  await dispatch(createCashTransferRequested(3000, jest.fn()));
  expect(next).toBeDisabled();
});

it('saves an account once something has changed and nothing is missing, and keeps what was typed', async () => {
  const { store, dispatch, callsTo, settle } = await open(
    EditBank,
    {},
    {
      'POST /v1/users/bank_account': { body: { result: true, message: '' } },
    },
  );
  await dispatch(fetchBankAccountSucceeded(account));
  await dispatch({ type: 'SelectBankSetting', bankAccount: account });
  const save = async () => {
    await fireEvent.press(screen.getByText('Save'));
    await act(settle);
    return callsTo('POST /v1/users/bank_account').length;
  };
  expect(await save()).toBe(0);
  await fireEvent.changeText(screen.getByLabelText('Number'), '１２３-456');
  expect(await save()).toBe(0);
  await fireEvent.press(screen.getByLabelText('Bank, Asagiri'));
  expect(store.getState().editBank.tempAccount?.accountNumber).toBe('１２３-456');
  await fireEvent.changeText(screen.getByLabelText('Number'), '１２３-4567');
  expect(await save()).toBe(1);
  expect(callsTo('POST /v1/users/bank_account')[0]).toMatchObject({ body: { account_number: '1234567' } });
  expect(closeRoute).toHaveBeenCalledWith('EditBankNavigator');
});
