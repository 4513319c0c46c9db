import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import {
  endInstantDateFailed,
  endInstantDateSucceeded,
  fetchInstantDateBaseInfoSucceeded,
  fetchInstantDateMeFailed,
  fetchInstantDateMeSucceeded,
  setInstantDatePrefectures,
} from '@/features/meetUp/instantDates/actions';
import type { InstantDateMe } from '@/features/meetUp/instantDates/records';
import type { Prefecture } from '@/features/register/records';
import { saveCountryRequested } from '@/features/welcome/actions';
import type { CountryRecord } from '@/features/welcome/countries';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { instantDate } from '@/testing/instantDates';

import { InstantDateButton } from './InstantDateButton';
import { InstantDateInfo } from './InstantDateInfo';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-31T23:55:00') }));
afterEach(() => jest.useRealTimers());
const passTime = (ms = 1000) => act(async () => jest.advanceTimersByTime(ms));

async function board({ gender = Gender.Man as Gender, country = 'JP' } = {}) {
  const { store, actionTypes } = testStore([]);
  store.dispatch(fetchMyProfileSuccess({ gender, city: '東京都' } as MyProfile));
  store.dispatch(saveCountryRequested({ country_code: country } as CountryRecord));
  await render(
    <Provider store={store}>
      <InstantDateButton />
      <InstantDateInfo />
    </Provider>,
  );
  const happens = (action: Parameters<typeof store.dispatch>[0]) =>
    act(async () => void store.dispatch(action));
  const asked = () => actionTypes().filter((type) => type === 'FetchInstantDateMeRequested').length;
  return { happens, asked, actionTypes };
}
const standing = (me: Partial<InstantDateMe>) =>
  fetchInstantDateMeSucceeded({ instantDate: null, neverUsed: false, paymentLimitAt: null, ...me });

it('shows women nothing of it', async () => {
  const { happens } = await board({ gender: Gender.Woman });
  await happens(standing({}));
  await happens(fetchInstantDateBaseInfoSucceeded({ enabled: true, count: 3 }));
  expect(screen.toJSON()).toBeNull();
});

it('leads to the form, and says until when he may use it', async () => {
  const { happens } = await board();
  expect(screen.queryByRole('button')).toBeNull();
  await happens(standing({ paymentLimitAt: new Date('2027-03-05T09:07:00').toISOString() }));
  screen.getByText('Until 3/5 09:07');
  await fireEvent.press(screen.getByRole('button', { name: 'Instant date' }));
  expect(navigateTo).toHaveBeenLastCalledWith('InstantDatePost');
});

it('leads there, too, when nobody knows how he stands', async () => {
  const { happens } = await board({ country: 'ID' });
  await happens(fetchInstantDateMeFailed());
  await fireEvent.press(screen.getByRole('button', { name: 'Instant date' }));
  expect(navigateTo).toHaveBeenLastCalledWith('InstantDatePost');
});

it('counts his offer down into the new year, and then asks once what has become of it', async () => {
  const { happens, asked } = await board();
  const offer = instantDate(1);
  await happens(standing({ instantDate: offer }));
  screen.getByText(/10:00/);
  await passTime(9 * 60_000 + 500);
  screen.getByText(/0:59/);
  expect(asked()).toBe(0);
  await passTime(62_000);
  screen.getByText(/0:00/);
  expect(asked()).toBe(1);
  // The service's clock may be behind.
  await happens(standing({ instantDate: { ...offer } }));
  await passTime(5000);
  expect(asked()).toBe(1);
});

it('says that the offer has ended once it has, and nothing when it runs on', async () => {
  const { happens, actionTypes } = await board();
  await happens(standing({ instantDate: instantDate(1) }));
  await fireEvent.press(screen.getByRole('button', { name: 'Instant date: Recruiting' }));
  await passTime();
  const end = async () => {
    await fireEvent.press(screen.getByText('Ending Recruitment'));
    await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.at(-1)?.onPress?.());
    jest.mocked(showAlert).mockClear();
  };
  await end();
  expect(actionTypes()).toContain('EndInstantDateRequested');
  await happens(endInstantDateFailed());
  expect(showAlert).not.toHaveBeenCalled();
  await end();
  await happens(endInstantDateSucceeded());
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Recruitment has been closed']]);
  await passTime();
  expect(screen.queryByText('Ending Recruitment')).toBeNull();
});

it('asks once for the places to pick from, though there may be none', async () => {
  const { happens, actionTypes } = await board();
  await happens(fetchInstantDateBaseInfoSucceeded({ enabled: true, count: 3 }));
  await happens(setInstantDatePrefectures([]));
  expect(actionTypes().filter((type) => type === 'FetchInstantDatePrefectures')).toHaveLength(1);
});

it('counts the women where he has picked, without the number of another place', async () => {
  const { happens } = await board();
  await happens(setInstantDatePrefectures([{ id: 27, name: '大阪府' } as Prefecture]));
  await happens(fetchInstantDateBaseInfoSucceeded({ enabled: true, count: 99 }));
  screen.getByText('Women you can meet now at 東京都');
  await fireEvent.press(screen.getByText('99'));
  await passTime();
  await fireEvent.press(screen.getByText('大阪府'));
  screen.getByText('Women you can meet now at 大阪府');
  expect(screen.queryByText('99')).toBeNull();
  await happens(fetchInstantDateBaseInfoSucceeded({ enabled: true, count: 12 }));
  screen.getByText('12');
});
