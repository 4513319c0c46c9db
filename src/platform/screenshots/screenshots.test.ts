/*
 * Checks that a refused permission neither breaks the screenshot listener nor escapes as an error,
 * and that the question is put on Android alone.
 */
import * as capture from 'expo-screen-capture';
import { Platform } from 'react-native';

import { onScreenshot } from './screenshots';

jest.mock('expo-screen-capture', () => ({
  addScreenshotListener: jest.fn(),
  requestPermissionsAsync: jest.fn(),
}));

it('listens whatever Android’s question comes to, and asks nobody else', async () => {
  const remove = jest.fn();
  jest.mocked(capture.addScreenshotListener).mockReturnValue({ remove });
  jest.mocked(capture.requestPermissionsAsync).mockRejectedValue(new Error('No activity'));
  const heard = jest.fn();
  const stop = onScreenshot(heard);
  // Lets the rejected question run its course before a screenshot is told.
  await new Promise(setImmediate);
  jest.mocked(capture.addScreenshotListener).mock.lastCall?.[0]();
  expect(heard).toHaveBeenCalledTimes(1);
  // `Number` turns the comparison into the expected count: 1 on Android, 0 elsewhere.
  expect(capture.requestPermissionsAsync).toHaveBeenCalledTimes(Number(Platform.OS === 'android'));
  stop();
  expect(remove).toHaveBeenCalledTimes(1);
});
