import { onReachabilityChange } from './reachability';

let mockTell: (state: object) => void;
let mockAnswerFirst: (state: object) => void;
jest.mock('expo-network', () => ({
  addNetworkStateListener: (listener: typeof mockTell) => {
    mockTell = listener;
    return { remove: () => undefined };
  },
  getNetworkStateAsync: () => new Promise((resolve) => (mockAnswerFirst = resolve)),
}));
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

it('tells the state at the start, then changes; a slow first answer never hides a newer one', async () => {
  const calm = jest.fn();
  onReachabilityChange(calm);
  mockAnswerFirst({ isConnected: true });
  await settle();
  mockTell({ isConnected: false });
  expect(calm.mock.calls).toEqual([[true], [false]]);

  const hasty = jest.fn();
  onReachabilityChange(hasty);
  mockTell({ isConnected: true });
  mockAnswerFirst({ isConnected: false });
  await settle();
  expect(hasty.mock.calls).toEqual([[true]]);
});
