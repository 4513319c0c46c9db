import { push } from './push';

it('takes a push that a test or the console makes, tapped or not', () => {
  const received = jest.fn();
  const tapped = jest.fn();
  push.onReceived(received);
  push.onTapped(tapped);
  const message = { body: 'Hi', data: { push_link: 'quorel://likes' } };
  window.dispatchEvent(new CustomEvent('quorel:push', { detail: message }));
  window.dispatchEvent(new CustomEvent('quorel:push', { detail: { ...message, tapped: true } }));
  expect([received.mock.calls, tapped.mock.calls]).toEqual([[[message]], [[message]]]);
});
