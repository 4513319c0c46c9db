import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import {
  saveMeetUpSelectedFilters,
  saveMeetUpTempModalRangeFilters,
  saveTempMeetUpSelectedFilters,
} from '@/features/meetUpSelectedFilters/actions';
import { freewritingSelector } from '@/features/meetUpSelectedFilters/selectors';
import { filtersFetchSucceeded } from '@/features/searchFilter/actions';
import { SearchFilterOptionsId as Id, type RangeFilter } from '@/features/searchFilter/records';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { pressBeside } from '@/testing/pressBeside';

import { MeetUpSearchFilter } from './MeetUpSearchFilter';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 30), doNotFake: ['setTimeout', 'nextTick'] });
});
afterEach(() => jest.useRealTimers());

async function open(member: Partial<MyProfile>, days?: RangeFilter) {
  const service = testStore([]);
  const { dispatch, getState } = service.store;
  dispatch(fetchMyProfileSuccess(member as MyProfile));
  dispatch(
    filtersFetchSucceeded({ [Id.LivesIn]: { 13: { id: 13, name: 'Tokyo' }, 27: { id: 27, name: 'Osaka' } } }),
  );
  if (days) {
    dispatch(saveMeetUpTempModalRangeFilters(Id.MeetUpDate, days));
    dispatch(saveTempMeetUpSelectedFilters());
    dispatch(saveMeetUpSelectedFilters());
  }
  await render(
    <Provider store={service.store}>
      <MeetUpSearchFilter />
    </Provider>,
  );
  return { ...service, saved: () => getState().meetUpSelectedFilters.selectedFilters };
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
const row = (id: string) => screen.getByTestId(`StyledOptionWrapper-${id}`);
const choose = (day: string, column: number) =>
  fireEvent.press(screen.getAllByRole('radio', { name: day })[column]!);
const woman = { gender: Gender.Woman };

it('narrows the board once it is searched with, over the end of a year', async () => {
  const { saved, actionTypes } = await open(woman);
  await fireEvent.press(row('meetUpDate'));
  await choose('2027-01-02', 0);
  await choose('2027-01-01', 1);
  await fireEvent.press(screen.getByTestId('DoneButton'));
  expect(within(row('meetUpDate')).getByText('2027-01-02 - 2027-01-02')).toBeTruthy();
  await fireEvent.press(row('prefecture'));
  await press('Osaka');
  await pressBeside();
  expect(within(row('prefecture')).getByText('Select')).toBeTruthy();
  expect(saved()).toBeNull();

  await press('Filter with these criteria');
  expect(saved()).toEqual({ [Id.MeetUpDate]: { from: '2027-01-02', to: '2027-01-02' } });
  expect(actionTypes().slice(-3)).toEqual([
    'ResetMeetUpList',
    'SaveMeetUpSelectedFilters',
    'MeetUpListRequested',
  ]);
  expect(navigateTo).toHaveBeenCalledWith('BulletinBoard');
});

it('shows days that have passed as they were saved, lets them hold nobody back, and takes days back by themselves', async () => {
  await open(woman, { from: '2026-12-20', to: '2026-12-21' });
  expect(within(row('meetUpDate')).getByText('2026-12-20 - 2026-12-21')).toBeTruthy();
  await fireEvent.press(row('meetUpDate'));
  await choose('2027-01-01', 0);
  await fireEvent.press(screen.getByTestId('DoneButton'));
  expect(within(row('meetUpDate')).getByText('2027-01-01 - 2027-01-03')).toBeTruthy();

  await fireEvent.press(row('meetUpDate'));
  await fireEvent.press(screen.getByTestId('ResetButton'));
  await fireEvent.press(screen.getByTestId('DoneButton'));
  expect(within(row('meetUpDate')).getByText('Select')).toBeTruthy();
});

it.each([
  ['a man without the plan', { gender: Gender.Man, normalChargingMember: true }, ''],
  ['a man with it', { gender: Gender.Man, premiumChargingMember: true }, 'sea'],
  ['a woman', woman, 'sea'],
])('asks %s for the plan that a free word takes, where it is missing', async (_, member, taken) => {
  const { store } = await open(member);
  const field = screen.getByLabelText('Free writing');
  await (taken ? fireEvent.changeText(field, 'sea') : fireEvent.press(field));
  expect(freewritingSelector(store.getState()).text).toBe(taken);
  expect(showAlert).toHaveBeenCalledTimes(taken ? 0 : 1);
});
