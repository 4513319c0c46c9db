/*
 * Follows the text size setting from a press, through storage, to the `allowFontScaling` of a text
 * on show. A map stands in for the phone's storage, so that what was written can be read back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { storage } from '@/platform/storage/storage';

import { Text } from './Text/Text';
import { restoreTextSize, useAccessibilitySetting } from './textSize';

const kept = new Map<string, string>();
jest.mock('@/platform/storage/storage', () => ({ storage: { getItem: jest.fn(), setItem: jest.fn() } }));

function Sample() {
  const [{ useDeviceSpecifiedTextSize }, update] = useAccessibilitySetting();
  const flip = () => update(() => ({ useDeviceSpecifiedTextSize: !useDeviceSpecifiedTextSize }));
  return <Text onPress={flip}>Hello</Text>;
}

it('applies at once to texts on show, and again after a restart', async () => {
  jest.mocked(storage.setItem).mockImplementation(async (key, value) => void kept.set(key, value));
  jest.mocked(storage.getItem).mockImplementation(async (key) => kept.get(key) ?? null);
  await render(<Sample />);
  const followsPhone = () => screen.getByText('Hello').props.allowFontScaling;
  expect(followsPhone()).toBe(true);
  await fireEvent.press(screen.getByText('Hello'));
  expect(followsPhone()).toBe(false);

  // Imitates a restart within one run: the second press sets memory and storage back to the
  // device's size, then the copy returns storage alone to the first choice. Only `restoreTextSize`
  // can now bring that choice to the text.
  const fixed = new Map(kept);
  await fireEvent.press(screen.getByText('Hello'));
  fixed.forEach((value, key) => kept.set(key, value));
  await act(restoreTextSize);
  expect(followsPhone()).toBe(false);
});
