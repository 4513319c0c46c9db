/*
 * Checks what the boost dialog shows and asks for as actions reach the store: prices, a running
 * boost, a failure, and the way on to the next screen. The store is built without sagas, so
 * requests are only recorded and the tests dispatch the answers themselves through `tell`. Time is
 * faked, and `tell` moves it on after its actions, which lets the dialog finish opening or closing
 * before anything is expected.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  boostInfoFailure,
  boostInfoSuccess,
  changeBoostModalVisible,
  checkBoostStatusSucceeded,
} from '@/features/boost/actions';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { Boost } from './Boost';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const price = (key: string, need_point: number) => ({ key, need_point, time_limit_minutes: 60 });

async function mount() {
  const { store, actionTypes } = testStore([]);
  await render(
    <Provider store={store}>
      <Boost />
    </Provider>,
  );
  // Without actions it only lets a second pass.
  const tell = async (...actions: Parameters<typeof store.dispatch>[0][]) => {
    await act(async () => actions.forEach((action) => store.dispatch(action)));
    await act(async () => jest.advanceTimersByTime(1000));
  };
  return { tell, times: (type: string) => actionTypes().filter((each) => each === type).length };
}

it('asks for the prices at each opening, and shows none of yesterday’s', async () => {
  const { tell, times } = await mount();
  // The action goes without a value here, and the counts below rest on it opening and closing the
  // dialog in turn.
  await tell(changeBoostModalVisible());
  await tell(boostInfoSuccess(price('normal', 30), []), checkBoostStatusSucceeded());
  expect(screen.getByText('30pt')).toBeTruthy();
  await tell(changeBoostModalVisible());
  await tell(changeBoostModalVisible());
  expect(times('BoostInfoRequest')).toBe(2);
  expect(screen.getByText('30pt')).toBeTruthy();
  await tell(changeBoostModalVisible());
  // A price seen again about a second after closing is still shown; after this further minute it
  // is held back until a new answer.
  await act(async () => jest.advanceTimersByTime(60_000));
  await tell(changeBoostModalVisible());
  expect(times('BoostInfoRequest')).toBe(3);
  expect(screen.queryByText('30pt')).toBeNull();
  // The other answer says nothing about the prices.
  await tell(checkBoostStatusSucceeded());
  expect(screen.queryByText('Try again')).toBeNull();
  await tell(boostInfoFailure());
  expect(screen.getByText('Try again')).toBeTruthy();
});

it('buys nothing before the member has agreed to the price, nor while a boost runs', async () => {
  const { tell, times } = await mount();
  await tell(changeBoostModalVisible());
  await tell(boostInfoSuccess(price('normal', 30), [price('hyper', 180)]));
  await fireEvent.press(screen.getByText('180pt'));
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toContain('180pt');
  // The alert is a mock whose buttons nobody presses, so `launch` never runs.
  expect(times('BoostRequest')).toBe(0);
  await tell(checkBoostStatusSucceeded({ startAt: new Date(), endAt: new Date(), likeCount: 0 }));
  expect(screen.queryByText('180pt')).toBeNull();
});

it('leads on once it has gone', async () => {
  const { tell } = await mount();
  await tell(changeBoostModalVisible());
  await tell(boostInfoSuccess(price('normal', 30), []));
  await fireEvent.press(screen.getByTestId('BoostSeeMore'));
  // The press has only begun the closing; the way on waits for the dialog's `onHidden`.
  expect(navigateTo).not.toHaveBeenCalled();
  await tell();
  expect(navigateTo).toHaveBeenCalledWith('BoostLp');
});
