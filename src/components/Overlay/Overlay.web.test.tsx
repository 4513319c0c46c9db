import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState, type ReactNode } from 'react';
import { Text } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { onBackButton } from '@/platform/backButton/backButton';

import { Overlay } from './Overlay';

jest.mock('@/platform/backButton/backButton', () => ({ onBackButton: jest.fn(() => () => {}) }));

function Button({ name, onPress }: { name: string; onPress?: () => void }) {
  return (
    <Pressable onPress={onPress}>
      <Text>{name}</Text>
    </Pressable>
  );
}

/** A button that opens an overlay with whatever stands in it. */
function Opener({ name, children }: { name: string; children: ReactNode }) {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <Button name={`Open ${name}`} onPress={() => setVisible(true)} />
      <Overlay name={name} isVisible={isVisible} onDismiss={() => setVisible(false)}>
        {children}
      </Overlay>
    </>
  );
}

const button = (name: string) => screen.getByRole('button', { name });
const focused = () => document.activeElement?.textContent;
const press = (name: string) => {
  act(() => button(name).focus());
  fireEvent.click(button(name));
};
const tab = (shiftKey = false) => fireEvent.keyDown(document, { key: 'Tab', shiftKey });
const escape = () => fireEvent.keyUp(document, { key: 'Escape' });

beforeEach(() => {
  // Whatever has no box counts as hidden, and here nothing has one.
  jest.spyOn(HTMLElement.prototype, 'getClientRects').mockReturnValue([{}] as never);
});
afterEach(() => jest.restoreAllMocks());

it('holds the keyboard’s focus, the one in front first, and gives it back', async () => {
  render(
    <Opener name="Gifts">
      <Button name="Rose" />
      <Opener name="Price">
        <Button name="Pay" />
      </Opener>
    </Opener>,
  );
  press('Open Gifts');
  expect(screen.getByRole('dialog', { name: 'Gifts' })).toBeTruthy();
  expect(focused()).toBe('Rose');
  tab(true);
  expect(focused()).toBe('Open Price');
  tab();
  expect(focused()).toBe('Rose');

  press('Open Price');
  expect(focused()).toBe('Pay');
  tab();
  expect(focused()).toBe('Pay');
  escape();
  await waitFor(() => expect(screen.queryByText('Pay')).toBeNull());
  expect(focused()).toBe('Open Price');
  escape();
  await waitFor(() => expect(screen.queryByText('Rose')).toBeNull());
  expect(focused()).toBe('Open Gifts');
});

it('within its stack, leaves the back button to the screens that cover it', () => {
  const onDismiss = jest.fn();
  const isFocused = jest.fn(() => false);
  render(
    <NavigationContext value={{ isFocused } as never}>
      <Overlay name="Points" isVisible place="stack" onDismiss={onDismiss}>
        <Text>Not enough points</Text>
      </Overlay>
    </NavigationContext>,
  );
  const [goBack] = jest.mocked(onBackButton).mock.lastCall!;
  expect(goBack()).toBe(false);
  expect(onDismiss).not.toHaveBeenCalled();
  isFocused.mockReturnValue(true);
  expect(goBack()).toBe(true);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
