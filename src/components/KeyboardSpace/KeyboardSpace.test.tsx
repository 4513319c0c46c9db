import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { KeyboardSpace } from './KeyboardSpace';

jest.mock('react-native-keyboard-controller', () => {
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    KeyboardAvoidingView: ({ enabled, children }: { enabled: boolean; children: ReactNode }) => (
      <View testID={enabled ? 'avoids' : 'stays'}>{children}</View>
    ),
  };
});

it('leaves the keyboard to what lies in front', async () => {
  const draw = (isOpen: boolean) => (
    <>
      <KeyboardSpace>
        <Text>navigator</Text>
      </KeyboardSpace>
      <KeyboardSpace isOpen={isOpen}>
        <Text>room</Text>
      </KeyboardSpace>
    </>
  );
  const { rerender } = await render(draw(true));
  expect(screen.getByTestId('avoids')).toHaveTextContent('room');
  await rerender(draw(false));
  expect(screen.getByTestId('avoids')).toHaveTextContent('navigator');
});
