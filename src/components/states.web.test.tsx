/*
 * Draws components in a browser's DOM and checks what assistive technology and the keyboard get
 * from them. The first cases compare ARIA attributes; the others install `pressByKey`, send key
 * events and look at what was pressed or held back. Each of these calls `stop` at its end, so that
 * its handling doesn't reach into the next case.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';

import { LikeButton } from './LikeButton/LikeButton';
import { NextButton } from './NextButton/NextButton';
import { pressByKey } from './PlatformHosts/pressByKey';
import { RoundButton } from './RoundButton/RoundButton';
import { SelectableList } from './SelectableList/SelectableList';
import { Tag } from './Tag/Tag';
import { TextButton } from './TextButton/TextButton';

const busy = { 'aria-busy': 'true', 'aria-disabled': 'true' };

it.each<[string, () => ReactElement, Record<string, string>]>([
  ['a button at work', () => <NextButton loading>Send</NextButton>, busy],
  ['a round button at work', () => <RoundButton loading />, busy],
  ['a like on its way', () => <LikeButton loading />, busy],
  ['a text that can not be pressed', () => <TextButton text="Done" disabled />, { 'aria-disabled': 'true' }],
  ['a chosen chip', () => <Tag text="Sunday" selected />, { 'aria-pressed': 'true' }],
  ['a chip to choose', () => <Tag text="Sunday" />, { 'aria-pressed': 'false' }],
  ['a chosen button', () => <RoundButton selected />, { 'aria-pressed': 'true' }],
])('a browser tells the state of %s', (_, element, attributes) => {
  render(element());
  const button = screen.getByRole('button');
  // Reads only the attributes that the row names; others on the button go unnoticed.
  const told = Object.keys(attributes).map((name) => [name, button.getAttribute(name)]);
  expect(Object.fromEntries(told)).toEqual(attributes);
});

it('the space bar ticks an option once, however long it is held', () => {
  const choose = jest.fn();
  const stop = pressByKey();
  render(
    <SelectableList
      selectableListDataType="Memo"
      data={[{ id: 1, name: 'First date' }]}
      onValueChange={choose}
    />,
  );
  const row = screen.getByRole('checkbox');
  fireEvent.keyDown(row, { key: ' ' });
  // A held key repeats `keyDown` without a `keyUp` between; the repeats must not tick the option
  // again.
  fireEvent.keyDown(row, { key: ' ', repeat: true });
  fireEvent.keyUp(row, { key: ' ' });
  expect(choose).toHaveBeenCalledTimes(1);
  stop();
});

it('a key that is held presses nothing that has come under it, and goes on writing', () => {
  const stop = pressByKey();
  render(
    <>
      <button>Block</button>
      <textarea />
    </>,
  );
  // `fireEvent` returns false when a handler has prevented the default. False for the button means
  // that the held key is stopped there; true for the text field means that it still writes.
  const goesOn = (role: string) => fireEvent.keyDown(screen.getByRole(role), { key: 'Enter', repeat: true });
  expect([goesOn('button'), goesOn('textbox')]).toEqual([false, true]);
  stop();
});

it('the next space of whoever was writing answers nothing that has come over the field, a deliberate one does', () => {
  jest.useFakeTimers();
  const stop = pressByKey();
  render(
    <>
      <button>Send again</button>
      <textarea />
    </>,
  );
  // True when the key keeps its default effect, false when it was held back.
  const counts = (role: string, key: string) => fireEvent.keyDown(screen.getByRole(role), { key });
  counts('textbox', 'a');
  // The order matters: the letter and the space in the field come first, so the space and Enter on
  // the button still count as part of the writing and are held back.
  expect([counts('textbox', ' '), counts('button', ' '), counts('button', 'Enter')]).toEqual([
    true,
    false,
    false,
  ]);
  // Tab is a deliberate move to the button, so the space right after it counts without any wait.
  counts('button', 'Tab');
  expect(counts('button', ' ')).toBe(true);
  counts('button', 'b');
  // After a letter, a second's pause also makes the next space count. Fake timers let it pass at
  // once.
  jest.advanceTimersByTime(1000);
  expect(counts('button', ' ')).toBe(true);
  stop();
  jest.useRealTimers();
});
