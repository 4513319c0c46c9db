/*
 * Takes the fetching of updates through its four cases in turn: nothing new, no connection,
 * something new, and updates switched off.
 */
import { fetchUpdate } from './updates';

const mockUpdates = { isEnabled: true, check: jest.fn(), fetch: jest.fn() };
jest.mock('expo-updates', () => ({
  // A getter, so that the change of `isEnabled` further down is seen at the next call.
  get isEnabled() {
    return mockUpdates.isEnabled;
  },
  checkForUpdateAsync: () => mockUpdates.check(),
  fetchUpdateAsync: () => mockUpdates.fetch(),
}));

it('fetches a newer client when there is one, and never disturbs the running one', async () => {
  mockUpdates.check.mockResolvedValueOnce({ isAvailable: false });
  await fetchUpdate();
  mockUpdates.check.mockRejectedValueOnce(new Error('Offline'));
  // The failed check must not reject here, or the test would end.
  await fetchUpdate();
  expect(mockUpdates.fetch).not.toHaveBeenCalled();
  mockUpdates.check.mockResolvedValueOnce({ isAvailable: true });
  await fetchUpdate();
  expect(mockUpdates.fetch).toHaveBeenCalledTimes(1);
  mockUpdates.isEnabled = false;
  await fetchUpdate();
  // One check for each of the first three calls; switched off, the fourth doesn't even ask.
  expect(mockUpdates.check).toHaveBeenCalledTimes(3);
});
