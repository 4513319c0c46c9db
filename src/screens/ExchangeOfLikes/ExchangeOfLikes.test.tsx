import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ExchangeOfLikesSaga } from '@/features/exchangeOfLikes/saga';
import { exchangeWithPointsRequested } from '@/features/exchangeOfLikes/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { MyPageSaga } from '@/features/mainUserProfile/saga';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import { ExchangeOfLikes } from './ExchangeOfLikes';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/features/mainUserProfile/parsers', () => ({
  parseMyProfileResponse: ({ data }: { data: unknown }) => data,
}));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const route = 'POST /v1/users/point_exchange';
const balance = { point: 14, remainRelationCount: 3 };

/** Presses the button for 10 points and gives the answer with this text. */
async function exchange(answer: string, reply: { status?: number; body: unknown }, held = balance) {
  const { store, callsTo, settle } = testStore([ExchangeOfLikesSaga], {
    [route]: reply,
    'GET /v1/users/me/profile': { body: held },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess(balance as MyProfile));
  await render(
    <Provider store={store}>
      <ExchangeOfLikes />
    </Provider>,
  );
  await fireEvent.press(screen.getByText('10 points'));
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
  await act(async () => buttons?.find(({ text }) => text === answer)?.onPress?.());
  await act(settle);
  return callsTo(route).map(({ body }) => body);
}
const told = () =>
  jest
    .mocked(showAlert)
    .mock.calls.slice(1)
    .map(([, body]) => body);

it('sells likes after a word of confirmation, whatever the balance says, and tells how many there are', async () => {
  const sent = await exchange('OK', { body: { result: true, message: '' } });
  expect(sent).toEqual([{ point: '10' }]);
  expect(told()).toEqual([expect.stringMatching(/3.*13/)]);
});

it('sends nothing without that word', async () => {
  expect(await exchange('Cancel', { body: {} })).toEqual([]);
  expect(told()).toEqual([]);
});

const refused = { status: 422, body: { result: false, message: 'Too few points', error_code: 8 } };
const lost = { status: 502, body: '<html>' };

it.each([
  ['refused', refused, balance, 'Too few points'],
  ['not answered', lost, balance, 'your points and likes'],
  [
    'refused when the phone repeated it, since they were paid for',
    refused,
    { point: 4, remainRelationCount: 13 },
    '13',
  ],
  ['not answered, though paid for', lost, { point: 4, remainRelationCount: 13 }, '13'],
])('tells what became of likes that were %s', async (_, reply, held, text) => {
  expect(await exchange('OK', reply, held)).toHaveLength(1);
  expect(told()).toEqual([expect.stringContaining(text)]);
});

it('takes an exchange for no proof of the next one, and shows what it left when the profile can’t be had', async () => {
  let answer: object = { body: { result: true, message: '' } };
  let profile: object = lost;
  // The profile that the screen asked for as it opened, on a slow line.
  let arrive = () => {};
  const late = [new Promise((resolve) => (arrive = () => resolve({ body: { ...balance, point: 40 } })))];
  const { store, settle } = testStore([ExchangeOfLikesSaga, MyPageSaga], {
    [route]: () => answer as typeof refused,
    'GET /v1/users/me/profile': () => (late.pop() ?? profile) as typeof refused,
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ point: 40, remainRelationCount: 3 } as MyProfile));
  await render(
    <Provider store={store}>
      <ExchangeOfLikes />
    </Provider>,
  );
  const buyTen = async () => {
    await fireEvent.press(screen.getByText('10 points'));
    const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
    await act(async () => buttons?.find(({ text }) => text === 'OK')?.onPress?.());
    await act(settle);
    return jest.mocked(showAlert).mock.lastCall?.[1];
  };
  expect(await buyTen()).toMatch(/3.*13/);
  arrive();
  await act(settle);
  screen.getByText('30');
  expect(await buyTen()).toMatch(/13.*23/);
  screen.getByText('20');
  profile = { body: { point: 20, remainRelationCount: 23 } };
  answer = refused;
  expect(await buyTen()).toBe('Too few points');
  answer = lost;
  expect(await buyTen()).toContain('your points and likes');
});

it('takes an exchange of which nobody could tell for no proof of the next one either', async () => {
  const replies: Replies = { [route]: lost, 'GET /v1/users/me/profile': lost };
  const { store, settle } = testStore([ExchangeOfLikesSaga, MyPageSaga], replies);
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ point: 40, remainRelationCount: 3 } as MyProfile));
  const done = jest.fn();
  const exchangeTen = async () => {
    store.dispatch(exchangeWithPointsRequested(10, done));
    await settle();
  };
  await exchangeTen();
  // It was made all the same.
  replies['GET /v1/users/me/profile'] = { body: { point: 30, remainRelationCount: 13 } };
  replies[route] = refused;
  await exchangeTen();
  expect(done).not.toHaveBeenCalled();
  replies[route] = { body: { result: true, message: '' } };
  await exchangeTen();
  expect(done).toHaveBeenCalledTimes(1);
});
