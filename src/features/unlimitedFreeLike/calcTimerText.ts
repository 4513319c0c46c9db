const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "01:05" for 65 seconds, "100:00" for 6000. */
export const calcTimerText = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds % 60))}`;
