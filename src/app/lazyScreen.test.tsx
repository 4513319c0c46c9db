import { act, render, screen as drawn } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';

import { screen } from './lazyScreen';

const Memo = () => <Text>Memo</Text>;
const MemoOptions = ({ route }: { route: { name: string } }) => ({ title: `Its ${route.name}` });
const given = { route: { name: 'Memo' } };

it('brings the header’s options with the code, which is fetched once', async () => {
  const fetch = jest.fn(async () => ({ Memo, MemoOptions }));
  const { load, options } = screen(fetch, 'Memo');
  expect(options?.(given)).toEqual({});
  await Promise.all([load(), load()]);
  expect(load()).toBeUndefined();
  expect(options?.(given)).toEqual({ title: 'Its Memo' });
  expect(fetch).toHaveBeenCalledTimes(1);
});

it('asks once a second for the code of what is drawn already, then draws its header again', async () => {
  jest.useFakeTimers();
  const fetch = jest.fn(async () => ({ Memo })).mockRejectedValueOnce(new Error('Offline'));
  const { component: Lazy } = screen(fetch, 'Memo');
  const setOptions = jest.fn();
  await render(
    <Suspense fallback={null}>
      <Lazy navigation={{ setOptions }} />
    </Suspense>,
  );
  await act(() => jest.advanceTimersByTimeAsync(900));
  expect(fetch).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(drawn.getByText('Memo')).toBeTruthy();
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(setOptions).toHaveBeenCalledWith({});
  jest.useRealTimers();
});
