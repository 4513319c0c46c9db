import { fireEvent, render, screen } from '@testing-library/react';

import { TextInput } from './TextInput';

it('opens with the caret behind its words, and keeps it where the member puts it', () => {
  render(<TextInput autoFocus multiline defaultValue="A coffee" />);
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  expect(field.selectionStart).toBe(8);
  field.setSelectionRange(2, 2);
  fireEvent.blur(field);
  fireEvent.focus(field);
  expect(field.selectionStart).toBe(2);
});

it('keeps the word that a held finger has chosen as it comes into the field', () => {
  render(<TextInput multiline defaultValue="A coffee" />);
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  field.setSelectionRange(2, 8);
  fireEvent.focus(field);
  expect([field.selectionStart, field.selectionEnd]).toEqual([2, 8]);
});
