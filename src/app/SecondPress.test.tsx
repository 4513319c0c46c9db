import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View } from 'react-native';

import { FailedView } from '@/components/EmptyView/FailedView';

import { noticingPresses } from './lastPress';
import { SecondPress } from './SecondPress';

it('lies for a moment where the press was that led to the screen', async () => {
  jest.useFakeTimers();
  const client = (inFront: string) => (
    <View {...noticingPresses}>
      <Text>Aoi</Text>
      <SecondPress key={inFront} />
    </View>
  );
  await render(client('list'));
  await fireEvent(screen.getByText('Aoi'), 'touchStart', { nativeEvent: { pageX: 200, pageY: 300 } });
  await screen.rerender(client('profile'));
  const {
    left = 0,
    top = 0,
    width,
    height,
  } = StyleSheet.flatten(screen.getByTestId('PressGuard').props.style);
  expect([left + width / 2, top + height / 2]).toEqual([200, 300]);
  await act(async () => jest.advanceTimersByTime(500));
  expect(screen.queryByTestId('PressGuard')).toBeNull();
  jest.useRealTimers();
});

it('lies there as well for what a "try again" brings on the same screen', async () => {
  jest.useFakeTimers();
  const retry = jest.fn();
  await render(
    <>
      <FailedView onRetry={retry} />
      <SecondPress />
    </>,
  );
  await act(async () => jest.advanceTimersByTime(500));
  expect(screen.queryByTestId('PressGuard')).toBeNull();
  await fireEvent.press(screen.getByRole('button'));
  expect(retry).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('PressGuard')).toBeTruthy();
  jest.useRealTimers();
});
