import { minutesAvailable, paymentsDue } from './payments';
import { getTimeText } from './timeText';

const callerInfo = { preparationTime: 10, chargeIntervalTime: 60, voiceCallCoin: 100, videoCallCoin: 200 };

it.each([
  [0, 0],
  [9.999, 0],
  [10, 1],
  [69.999, 1],
  [70, 2],
])('after %d seconds, %d intervals are due', (seconds, due) => {
  expect(paymentsDue(seconds * 1000, callerInfo)).toBe(due);
});

it.each([
  [250, 100, 60, 2],
  [150, 100, 30, 0],
  [150, 100, 120, 3],
  [1000, 120, 60, 8],
  [0, 100, 60, 0],
])('%d coins at %d for %d seconds pay %d minutes', (coin, price, chargeIntervalTime, minutes) => {
  const prices = { ...callerInfo, chargeIntervalTime, voiceCallCoin: price };
  expect(minutesAvailable(coin, prices, 'voice')).toBe(minutes);
});

it.each([
  [0, '00:00'],
  [59.999, '00:59'],
  [3599, '59:59'],
  [3600, '1:00:00'],
  [3725, '1:02:05'],
  [36_000, '10:00:00'],
])('%d seconds are read as %s', (seconds, text) => {
  expect(getTimeText(seconds * 1000)).toBe(text);
});
