/*
 * Keeps a set of the names that hold the screen on, in place of the phone, so the test can count
 * them as holders end early, late or after a refusal.
 */
import { keepAwake } from './keepAwake';

const mockAwake = new Set<string>();
let mockRefuses = false;
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (holder: string) => {
    if (mockRefuses) throw new Error('no activity');
    mockAwake.add(holder);
  },
  deactivateKeepAwake: async (holder: string) => void mockAwake.delete(holder),
}));
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

it('keeps the screen on until the last holder has ended, whatever the phone answers', async () => {
  const [endCall, endLive] = [keepAwake(), keepAwake()];
  await settle();
  endCall();
  await settle();
  expect(mockAwake.size).toBe(1);
  endLive();
  keepAwake()(); // Ended before the phone has answered.
  // Set after the line above has already activated its holder; only the next one is refused, and
  // its rejection must not escape.
  mockRefuses = true;
  keepAwake()();
  await settle();
  expect(mockAwake.size).toBe(0);
});
