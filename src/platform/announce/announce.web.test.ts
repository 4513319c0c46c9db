import { announce } from './announce';

it('says the same twice, and the newest of two', () => {
  jest.useFakeTimers();
  const said: (string | null)[] = [];
  const listen = () => said.push(document.querySelector('[role=status]')?.textContent ?? null);
  for (const texts of [['Saved'], ['Saved'], ['Step 2', 'Step 3']]) {
    texts.forEach(announce);
    listen();
    jest.advanceTimersByTime(100);
    listen();
  }
  jest.advanceTimersByTime(5000);
  listen();
  expect(said).toEqual(['', 'Saved', '', 'Saved', '', 'Step 3', '']);
  expect(document.querySelectorAll('[role=status]')).toHaveLength(1);
});
