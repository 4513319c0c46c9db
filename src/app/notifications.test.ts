import { device } from '@/platform/device/device';
import { push } from '@/platform/push/push';

import { openUnasked } from './incomingLinks';
import { startNotifications } from './notifications';

jest.mock('./incomingLinks', () => ({ openUnasked: jest.fn() }));
jest.mock('@/platform/device/device', () => ({ device: { os: 'ios' } }));
jest.mock('@/platform/push/push', () => ({
  push: { start: jest.fn(), onToken: jest.fn(), onReceived: jest.fn(), onTapped: jest.fn() },
}));

const both = { push_link: 'quorel://messages', url: 'quorel://dashboard' };

it.each([
  ['ios', both, 'quorel://messages'],
  ['ios', { url: 'quorel://dashboard' }, 'quorel://dashboard'],
  ['android', { url: 'quorel://dashboard' }, undefined],
  ['android', { push_link: '' }, undefined],
  ['android', { krt_attributes: '{"url":"quorel://boost"}' }, 'quorel://boost'],
  ['ios', { krt_attributes: '{"url":' }, undefined],
  ['ios', { krt_attributes: 'null' }, undefined],
] as const)('a push that is tapped on %s with %j opens %s', (os, data, link) => {
  device.os = os;
  startNotifications();
  jest.mocked(push.onTapped).mock.lastCall?.[0]({ data });
  expect(jest.mocked(openUnasked).mock.lastCall?.[0]).toBe(link);
});
