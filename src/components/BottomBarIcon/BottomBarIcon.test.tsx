/*
 * Checks the widths and letter sizes that a tab works out from a window 360 wide.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';

import home from '@assets/icons/bottom_tab/home.webp';

import { theme } from '@/theme/theme';

import { BottomBarIcon } from './BottomBarIcon';

it('six of them fit a small window', async () => {
  Dimensions.set({ window: { width: 360, height: 640, scale: 2, fontScale: 1 } });
  await render(<BottomBarIcon focused imageSource={home} label="Refer Friend" tabCount={6} testID="tab" />);
  // The width is the smaller of 72 and 360 / 6 − 2 = 58, so six tabs take 348.
  const { width } = StyleSheet.flatten(screen.getByTestId('tab').props.style);
  expect(width * 6).toBeLessThanOrEqual(360);
});

it('a name that reaches a little into its neighbours’ room keeps its size', async () => {
  Dimensions.set({ window: { width: 360, height: 640, scale: 2, fontScale: 1 } });
  await render(<BottomBarIcon focused imageSource={home} label="Missed call" tabCount={6} />);
  // The place is 58 wide, but the name's room may grow to 58 + 2 × 6 = 70 before its letters have
  // to shrink.
  const { fontSize } = StyleSheet.flatten(screen.getByText('Missed call').props.style);
  expect(fontSize).toBe(theme.fontSizes.smallest.pixels);
});
