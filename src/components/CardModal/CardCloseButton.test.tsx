/*
 * Renders the close button within made-up safe-area insets and checks that the bottom one, 48
 * here, becomes its bottom margin; the top inset plays no part.
 */
import { render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { CardCloseButton } from './CardCloseButton';

it('stands above the system’s own bar, which would take its presses below a high card', async () => {
  await render(
    <SafeAreaInsetsContext value={{ top: 24, bottom: 48, left: 0, right: 0 }}>
      <CardCloseButton onPress={() => {}} />
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByTestId('CloseButton')).toHaveStyle({ marginBottom: 48 });
});
