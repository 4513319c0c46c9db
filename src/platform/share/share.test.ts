/*
 * Checks how the system sheet's outcome becomes the client's own words, `shared` or `dismissed`,
 * and that an error keeps its message. Each mocked outcome serves one call, so it has to be set
 * right before it.
 */
import { Share as SystemShare } from 'react-native';

import { share } from './share';

it('tells a shared text from one that the member kept, and passes a failure on', async () => {
  const system = jest.spyOn(SystemShare, 'share');
  system.mockResolvedValueOnce({ action: 'sharedAction', activityType: undefined });
  await expect(share({ message: 'Join me' })).resolves.toBe('shared');
  system.mockResolvedValueOnce({ action: 'dismissedAction', activityType: undefined });
  await expect(share({ message: 'Join me' })).resolves.toBe('dismissed');
  system.mockRejectedValueOnce(new Error('No app to share with'));
  await expect(share({ message: 'Join me' })).rejects.toThrow('No app to share with');
});
