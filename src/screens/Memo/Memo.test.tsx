import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMemoRequested, resetMemo } from '@/features/memo/actions';
import { MemoSaga } from '@/features/memo/saga';
import type { ScreenProps } from '@/routes/params';
import { testStore, type Call, type Replies } from '@/store/testStore';
import { memoRow } from '@/testing/memo';

import { Memo } from './Memo';

jest.mock('@/components/Toast/Toast', () => jest.requireActual('@/testing/lastingToast'));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const done = { body: { result: true } };
const categories = { body: { contents: [{ id: 3, name: 'Friends' }] } };
const replies: Replies = {
  'GET /v2/users/get_memo_categories': categories,
  'GET /v3/users/get_memo': ({ query }) => ({ body: { memos: [memoRow(Number(query.target_user_id))] } }),
  'POST /v2/users/update_memo': done,
  'POST /v2/users/create_memo': done,
};

async function open(others: Replies = {}) {
  const service = testStore([MemoSaga], { ...replies, ...others });
  service.store.dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  const route = { params: { userId: 5, name: 'Aoi' } } as ScreenProps<'Memo'>['route'];
  await render(
    <Provider store={service.store}>
      <Memo route={route} />
    </Provider>,
  );
  await act(service.settle);
  return service;
}
const body = () => screen.getByTestId('MemoPostBodyInput');
async function save({ settle }: { settle: () => Promise<void> }) {
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await act(settle);
}

it('keeps what is typed when the categories arrive late, and the memo’s own category', async () => {
  let arrive = (_: typeof categories) => {};
  const late = new Promise<typeof categories>((resolve) => (arrive = resolve));
  const service = await open({ 'GET /v2/users/get_memo_categories': late });
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await fireEvent.changeText(body(), 'Likes tea');
  await save(service);
  expect(service.callsTo('POST /v2/users/update_memo')[0]?.body).toEqual({
    memo_id: '50',
    category_id: '3',
    body: 'Likes tea',
  });
  arrive(categories);
  await act(service.settle);
  expect(screen.getByText('Friends')).toBeTruthy();
  expect(screen.getByDisplayValue('Likes tea')).toBeTruthy();
});

it('takes no further words while it is being saved, as they would be lost', async () => {
  const service = await open({ 'POST /v2/users/update_memo': new Promise(() => {}) });
  expect(screen.queryByTestId('DarkIndicator')).toBeNull();
  await fireEvent.changeText(body(), 'Likes tea');
  await save(service);
  expect(screen.getByTestId('DarkIndicator')).toBeTruthy();
});

it('makes no new memo while it doesn’t know whether there is one', async () => {
  let answer: { status?: number; body: object } = { status: 500, body: {} };
  const service = await open({ 'GET /v3/users/get_memo': () => answer });
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  answer = { body: { memos: [] } };
  await fireEvent.press(screen.getByText('Try again'));
  await act(service.settle);
  await fireEvent.changeText(body(), 'New');
  await save(service);
  expect(service.callsTo('POST /v2/users/create_memo')[0]?.body).toEqual({
    target_user_id: '5',
    body: 'New',
  });
  expect(screen.getByText('Saved')).toBeTruthy();
});

it('never shows a memo about one member on the page of another', async () => {
  const arrivals: Record<string, () => void> = {};
  const service = testStore([MemoSaga], {
    'GET /v3/users/get_memo': ({ query: { target_user_id: id = '' } }: Call) =>
      new Promise((resolve) => {
        arrivals[id] = () => resolve({ body: { memos: [memoRow(Number(id))] } });
      }),
  });
  const { store, settle } = service;
  store.dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  store.dispatch(fetchMemoRequested(5));
  await settle();
  store.dispatch(resetMemo());
  arrivals[5]?.();
  await settle();
  expect(store.getState().memo.myMemo).toBeUndefined();
  store.dispatch(fetchMemoRequested(6));
  await settle();
  arrivals[6]?.();
  await settle();
  expect(store.getState().memo.myMemo).toMatchObject({ userId: 6, updatedAt: '3/4 09:05' });
});
