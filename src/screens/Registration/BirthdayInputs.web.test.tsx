/*
 * Drives the birthday fields in a browser DOM the way an input method does, with composing input
 * events that carry full-width digits. It follows three things through the whole exchange: what
 * the field shows, what onType is told, and which field document.activeElement says has the focus.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useForm } from 'react-hook-form';

import { TestId } from '@/features/register/testId';

import { BirthdayInputs } from './BirthdayInputs';

const onType = jest.fn();

function Birthday() {
  const form = useForm({ defaultValues: { year: '', month: '', day: '', nickname: '' } });
  return <BirthdayInputs form={form} keyboardBar="bar" onType={onType} />;
}

it('lets an input method write its wide digits, and goes on once they are written', () => {
  render(<Birthday />);
  const [year, month] = [screen.getByTestId(TestId.YearInput), screen.getByTestId(TestId.MonthInput)];
  const valueOf = (field: HTMLElement) => (field as HTMLInputElement).value;
  act(() => year.focus());
  for (const value of ['１', '１９', '１９８', '１９８０']) {
    fireEvent.input(year, { target: { value }, isComposing: true });
    expect(valueOf(year)).toBe(value);
  }
  // The callback gets plain digits while the field still shows '１９８０'; the field itself turns to
  // '1980' at the key release below.
  expect(onType).toHaveBeenLastCalledWith('year', '1980');
  expect(document.activeElement).toBe(year);
  fireEvent.keyUp(year, { key: 'Enter' });
  expect(valueOf(year)).toBe('1980');
  expect(document.activeElement).toBe(month);

  // What was no digit empties nothing.
  fireEvent.input(month, { target: { value: 'a' } });
  expect(valueOf(month)).toBe('');
  expect(document.activeElement).toBe(month);
  fireEvent.input(month, { target: { value: '4' } });
  // Going from '4' to nothing is a real emptying, so the focus steps back to the year.
  fireEvent.input(month, { target: { value: '' } });
  expect(document.activeElement).toBe(year);
});
