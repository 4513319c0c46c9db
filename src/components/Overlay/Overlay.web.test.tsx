import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState, type ReactNode } from 'react';
import { Text } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { onBackButton } from '@/platform/backButton/backButton';

import { OneAtATime } from './OneAtATime';
import { Overlay } from './Overlay';
import { WindowLayer } from './WindowLayer';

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

/** Whether the key does there what it does by itself. */
function key(name: string, options = {}): boolean {
  const inUse = document.activeElement!;
  const isLeft = fireEvent.keyDown(inUse, { key: name, ...options });
  fireEvent.keyUp(inUse, { key: name });
  return isLeft;
}

it('lets whoever is quick go on by Tab from where they were, while it still fades', () => {
  const page = (isLeaving?: boolean) => (
    <>
      <Button name="Gifts" />
      {isLeaving !== undefined && (
        <WindowLayer
          name="Price"
          role="dialog"
          isUnasked={false}
          opening={1}
          isLeaving={isLeaving}
          onBack={() => {}}
        >
          <Button name="Pay" />
        </WindowLayer>
      )}
    </>
  );
  const { rerender } = render(page());
  act(() => button('Gifts').focus());
  rerender(page(false));
  key('Tab');
  expect(focused()).toBe('Pay');
  rerender(page(true));
  // From there, the browser goes on to what follows.
  expect(key('Tab')).toBe(true);
  expect(focused()).toBe('Gifts');
});

it.each([
  ['a line', <input key="field" data-testid="field" />],
  ['a text', <textarea key="field" data-testid="field" />],
  ['a choice', <select key="field" data-testid="field" />],
  [
    'a page',
    <div key="field" data-testid="field" contentEditable suppressContentEditableWarning tabIndex={0} />,
  ],
])(
  'leaves whoever is busy with %s there when it comes unasked, and waits for the Tab key',
  async (_, field) => {
    jest.useFakeTimers();
    const onDismiss = jest.fn();
    const page = (hasVisitors: boolean) => (
      <>
        {field}
        <OneAtATime>
          <Overlay name="Visitors" isVisible={hasVisitors} onDismiss={onDismiss}>
            <Button name="Like" />
          </Overlay>
        </OneAtATime>
      </>
    );
    const { rerender } = render(page(false));
    const inUse = screen.getByTestId('field');
    act(() => inUse.focus());
    rerender(page(true));
    await act(async () => jest.advanceTimersByTime(1000));
    expect(screen.getByRole('dialog', { name: 'Visitors' })).toBeTruthy();
    expect(document.activeElement).toBe(inUse);
    // They belong to whoever is writing Japanese.
    expect(key('Tab', { isComposing: true })).toBe(true);
    key('Escape', { isComposing: true });
    expect(onDismiss).not.toHaveBeenCalled();
    key('Tab');
    expect(focused()).toBe('Like');

    act(() => inUse.focus());
    act(() => inUse.blur());
    await act(async () => jest.advanceTimersByTime(100));
    // What is typed a moment later chooses nothing.
    expect(document.activeElement).toBe(screen.getByRole('dialog'));
    escape();
    expect(onDismiss).toHaveBeenCalledTimes(1);
    jest.useRealTimers();
  },
);
