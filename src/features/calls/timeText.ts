const twoDigits = (value: number) => String(value).padStart(2, '0');

/** A duration in milliseconds as "3:07" is read: minutes and seconds, with the hours before them if there are any. */
export function getTimeText(milliseconds: number): string {
  const whole = Math.floor(milliseconds / 1000);
  const hours = Math.floor(whole / 3600);
  const rest = `${twoDigits(Math.floor(whole / 60) % 60)}:${twoDigits(whole % 60)}`;
  return hours > 0 ? `${hours}:${rest}` : rest;
}
