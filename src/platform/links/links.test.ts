/*
 * Checks how links are sorted before the phone sees them: scripts are refused, the client's own go
 * to its listeners, and others go to the system. `Linking` is mocked throughout, so no app opens.
 */
import { Linking } from 'react-native';

import { onLink, openLink, readLaunchLink } from './links';

jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
// As iPhones answer for every app that the build doesn't name.
jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('quorel://chat/12');

it('hands the system only addresses that run no script', async () => {
  // Opens although `canOpenURL` would say false, because `openLink` doesn't ask it.
  await openLink('line://msg/text/hello');
  await expect(openLink('javascript:alert(1)')).rejects.toThrow('can’t be opened');
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual([['line://msg/text/hello']]);
});

it('follows links of the client’s own scheme without the system', async () => {
  const listener = jest.fn();
  const stop = onLink(listener);
  await openLink('quorel://chat/12');
  stop();
  // Nobody listens any more, and the link still isn't passed to the system.
  await openLink('quorel://chat/13');
  expect(listener.mock.calls).toEqual([['quorel://chat/12']]);
  expect(Linking.openURL).not.toHaveBeenCalled();
});

it('gives the link that opened the window, which is another one after Android has closed the first', async () => {
  await expect(readLaunchLink()).resolves.toBe('quorel://chat/12');
  // The answer is read anew at each call; a remembered one would still give the first link.
  jest.mocked(Linking.getInitialURL).mockResolvedValueOnce(null);
  await expect(readLaunchLink()).resolves.toBeNull();
});
