import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { DateAreaSaga } from '@/features/dateArea/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import {
  fetchInstantDateMeRequested,
  postInstantDateSucceeded,
} from '@/features/meetUp/instantDates/actions';
import { MeetUpSaga } from '@/features/meetUp/saga';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';
import { wireInstantDate } from '@/testing/instantDates';

import { InstantDatePost } from './InstantDatePost';

beforeEach(() => jest.clearAllMocks());
jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example' }),
}));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn(), goBackFrom: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

const master = (name: string, id: number) => ({
  body: { contents: [{ id, name, enabled: true, sort_order: 1, non_selected: false }] },
});
const standing = (neverUsed: boolean) => ({
  body: { result: true, instant_date: null, never_used: neverUsed, payment_limit_at: null },
});
const post = 'POST /v2/instant_dates';

async function open(replies: Replies, { gender = Gender.Man as Gender, hasPosted = false } = {}) {
  const service = testStore([MeetUpSaga, DateAreaSaga], {
    'GET /v1/profile_masters/date_plan': master('Dinner', 3),
    'GET /v1/profile_masters/date_budget': master('Up to 3,000', 4),
    'GET /v1/profile_masters/date_area': {
      body: {
        contents: [
          { id: 1, name: 'Tokyo', sort_order: 1, children: [{ id: 11, name: 'Ueno', sort_order: 1 }] },
        ],
      },
    },
    'GET /v1/instant_dates/payment_info': { body: { was_purchased: true, is_active: false } },
    [post]: { body: { result: true } },
    ...replies,
  });
  const { dispatch } = service.store;
  dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  dispatch(fetchMyProfileSuccess({ userId: 7, gender } as MyProfile));
  if (hasPosted) dispatch(postInstantDateSucceeded());
  await render(
    <Provider store={service.store}>
      <InstantDatePost />
    </Provider>,
  );
  const settle = () => act(() => service.settle());
  await settle();
  const press = async (text: string) => {
    await fireEvent.press(screen.getByText(text));
    await settle();
  };
  const fillIn = async () => {
    await fireEvent.press(screen.getByLabelText(/^Where we want to meet: /));
    await settle();
    await press('Tokyo');
    await press('Ueno');
    await press('Dinner');
    await fireEvent.press(screen.getByLabelText(/^Date Budget: /));
    await press('Up to 3,000');
  };
  return { ...service, settle, press, fillIn };
}

it('asks again for what was lost, such as what an offer takes, and then makes it once', async () => {
  let isLost = true;
  const unlessLost = (reply: { body: unknown }) => () => (isLost ? { status: 503, body: '' } : reply);
  const { settle, press, fillIn, callsTo } = await open({
    'GET /v1/instant_dates/me': unlessLost(standing(true)),
    'GET /v1/profile_masters/date_plan': unlessLost(master('Dinner', 3)),
  });
  expect(screen.queryByText('Post')).toBeNull();
  isLost = false;
  while (screen.queryAllByText('Try again').length > 0) {
    await fireEvent.press(screen.getAllByText('Try again')[0]!);
    await settle();
  }
  await fillIn();
  expect(goBackFrom).not.toHaveBeenCalled();
  await press('Post');
  expect(callsTo(post).map(({ body }) => body)).toEqual([
    expect.objectContaining({ date_area_id: 11, date_plan_id: 3, date_budget_id: 4, is_indonesia: false }),
  ]);
  expect(goBackFrom).toHaveBeenCalledWith('InstantDatePost');
});

it('sells a ticket to whom has none left, without showing his login to anybody', async () => {
  const { press, fillIn, callsTo } = await open({ 'GET /v1/instant_dates/me': standing(false) });
  await fillIn();
  await press('Post');
  await press('3Day Ticket');
  expect(navigateTo).toHaveBeenLastCalledWith('WebPage', {
    url: 'https://quorel.example/ad/purchases/confirm?product_id=instant-date.payingmember1&type=paying_member',
  });
  expect(callsTo(post)).toEqual([]);
});

it('sells no second ticket before it knows of the first one', async () => {
  let answer: { status?: number; body: unknown } = standing(false);
  const { store, settle, press, fillIn } = await open({ 'GET /v1/instant_dates/me': () => answer });
  await fillIn();
  answer = { status: 503, body: '' };
  await act(() => void store.dispatch(fetchInstantDateMeRequested()));
  await settle();
  expect(screen.queryByText('Post')).toBeNull();
  answer = standing(false);
  await press('Try again');
  await press('Post');
  expect(screen.getByText('3Day Ticket')).toBeOnTheScreen();
});

it('leads back whoever has an offer running, and sells him nothing for a second one', async () => {
  const running = { body: { ...standing(false).body, instant_date: wireInstantDate(7) } };
  await open({ 'GET /v1/instant_dates/me': running });
  expect(goBackFrom).toHaveBeenCalledWith('InstantDatePost');
});

it.each([
  ['stays open after an offer that was made before it opened', { hasPosted: true }, 0],
  ['lets no woman in', { gender: Gender.Woman }, 1],
])('%s', async (_, member, times) => {
  await open({ 'GET /v1/instant_dates/me': standing(true) }, member);
  expect(goBackFrom).toHaveBeenCalledTimes(times);
});
