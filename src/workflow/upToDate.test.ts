import { runSaga, stdChannel } from 'redux-saga';

import { upToDate } from './upToDate';

it('takes no reply that was asked for before a change, and any that came after it', async () => {
  const replies: ((reply?: string) => void)[] = [];
  const ask = jest.fn(() => new Promise<string | undefined>((resolve) => replies.push(resolve)));
  const channel = stdChannel();
  const task = runSaga({ channel }, () => upToDate(['Changed'], ask));
  channel.put({ type: 'Other' });
  expect(ask).toHaveBeenCalledTimes(1);
  channel.put({ type: 'Changed' });
  replies[0]?.('old');
  replies[1]?.(undefined);
  await expect(task.toPromise()).resolves.toBeUndefined();
  expect(ask).toHaveBeenCalledTimes(2);
});
