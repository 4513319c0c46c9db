import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useRef } from 'react';
import { useForm } from 'react-hook-form';

import { focusOnInput } from '@/components/focusOnInput';
import type { InputHandle } from '@/components/TextInput/TextInput';

import { Input } from './Input';

it('shows and fills its field of the form; a keystroke draws nothing but the field', async () => {
  const drawn = jest.fn();
  const read = { values: (): object => ({}) };
  function Screen() {
    drawn();
    const { control, getValues } = useForm({ defaultValues: { name: 'Aoi', city: '' } });
    const start = useRef(read).current;
    start.values = getValues;
    return (
      <>
        <Input control={control} name="name" testID="name" />
        <Input control={control} name="city" testID="city" />
      </>
    );
  }
  await render(<Screen />);
  expect(screen.getByTestId('name').props.value).toBe('Aoi');
  drawn.mockClear();
  await fireEvent.changeText(screen.getByTestId('city'), 'Tokyo');
  await fireEvent.changeText(screen.getByTestId('city'), 'Tokyo 1');
  expect(read.values()).toEqual({ name: 'Aoi', city: 'Tokyo 1' });
  expect(screen.getByTestId('city').props.value).toBe('Tokyo 1');
  expect(drawn).not.toHaveBeenCalled();
});

it('moves the keyboard to the next field, or nowhere when there is none', () => {
  const focus = jest.fn();
  const ref = createRef<InputHandle>();
  expect(focusOnInput(ref)).not.toThrow();
  focusOnInput({ current: { focus } })();
  expect(focus).toHaveBeenCalledTimes(1);
});
