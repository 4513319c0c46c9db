/*
 * Renders the two fields with 1 and 2, opens the sheet from each, and checks what reaches
 * `onChangeValue`. The cancelled round comes first, so that the mock's silence can be asserted
 * before the second round calls it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { SelectNumberOfPeople } from './SelectNumberOfPeople';

it('tells whose number was chosen, and nothing after "Cancel"', async () => {
  const onChangeValue = jest.fn();
  await render(<SelectNumberOfPeople manCount={1} womanCount={2} onChangeValue={onChangeValue} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Men: 1' }));
  await fireEvent.press(screen.getByText('Cancel'));
  expect(onChangeValue).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', { name: 'Women: 2' }));
  await fireEvent.press(screen.getByText('3'));
  expect(onChangeValue).toHaveBeenCalledWith({ gender: 'female', value: 3 });
});
