import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { RangePicker } from './RangePicker';

function Ages() {
  const [age, setAge] = useState('19');
  return (
    <RangePicker rangeArray={['18', '19', '20']} value={age} onValueChange={setAge} searchFilterType="age" />
  );
}

it('is one stop for the keyboard, in which the arrows choose', () => {
  render(<Ages />);
  const stops = () => screen.getAllByRole('radio').filter((row) => row.tabIndex === 0);
  const press = (key: string) => fireEvent.keyDown(stops()[0]!, { key });
  const chosen = () => screen.getAllByRole('radio', { checked: true }).map((row) => row.textContent);

  expect(stops()).toHaveLength(1);
  press('ArrowDown');
  expect(chosen()).toEqual(['20']);
  expect(document.activeElement).toBe(stops()[0]);
  press('ArrowDown');
  expect(chosen()).toEqual(['20']);
  press('ArrowUp');
  expect(chosen()).toEqual(['19']);
});
