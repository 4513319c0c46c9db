import { render, screen } from '@testing-library/react-native';
import * as keyboard from 'react-native-keyboard-controller';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { FootSpace } from './FootSpace';

it.each([
  ['closed', 0, 48],
  ['open', 1, 0],
])('with the keyboard %s', async (_, progress, height) => {
  jest
    .spyOn(keyboard, 'useReanimatedKeyboardAnimation')
    .mockReturnValue({ progress: { get: () => progress } } as never);
  const insets = { top: 24, bottom: 48, left: 0, right: 0 };
  await render(
    <SafeAreaInsetsContext value={insets}>
      <FootSpace />
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByTestId('FootSpace')).toHaveStyle({ height });
});
