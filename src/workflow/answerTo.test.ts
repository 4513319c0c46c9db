import { runSaga } from 'redux-saga';

import { answerTo } from './answerTo';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const ask = (send: () => Promise<string>) => runSaga({ onError: () => {} }, () => answerTo(send)).toPromise();

it('takes a slow answer, and silence for a lost connection', async () => {
  const slow = ask(() => new Promise((resolve) => setTimeout(() => resolve('yes'), 29_000)));
  await jest.advanceTimersByTimeAsync(29_000);
  await expect(slow).resolves.toBe('yes');

  const silent = expect(ask(() => new Promise(() => {}))).rejects.toMatchObject({ isAxiosError: true });
  await jest.advanceTimersByTimeAsync(30_000);
  await silent;
});
