import { Linking } from 'react-native';

import { canOpenLink, openLink, takeLaunchLink } from './links';

jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('quorel://chat/12');

it('hands the system only addresses that run no script', async () => {
  await openLink('https://quorel.example/help');
  await expect(openLink('javascript:alert(1)')).rejects.toThrow('can’t be opened');
  await expect(canOpenLink('javascript:alert(1)')).resolves.toBe(false);
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual([['https://quorel.example/help']]);
});

it('gives the link that started the client only once, or each sign-in would follow it again', async () => {
  await expect(Promise.all([takeLaunchLink(), takeLaunchLink()])).resolves.toEqual([
    'quorel://chat/12',
    null,
  ]);
});
