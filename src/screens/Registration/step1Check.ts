import { parseBirthday } from '@/features/register/birthday';

export interface Entries {
  year: string;
  month: string;
  day: string;
  nickname: string;
}

interface Checked {
  /** All four entries passed, and the date exists. */
  isValid: boolean;
  /** The birthday is typed to its end, so that an error in it is worth telling. */
  isBirthdayTyped: boolean;
  isNicknameTooShort: boolean;
  isNicknameTooLong: boolean;
}

export const unchecked: Checked = {
  isValid: false,
  isBirthdayTyped: false,
  isNicknameTooShort: false,
  isNicknameTooLong: false,
};

/** The last answer itself where nothing changed, so that a keystroke draws nothing but its field. */
export const unlessSame = <T extends object>(last: T, next: T): T =>
  (Object.keys(next) as (keyof T)[]).every((key) => last[key] === next[key]) ? last : next;

const within = (part: string, from: number, to: number) =>
  /^\d+$/.test(part) && Number(part) >= from && Number(part) <= to;

export const isBirthdayValid = ({ year, month, day }: Entries): boolean =>
  within(year, 1930, 9999) &&
  within(month, 1, 12) &&
  within(day, 1, 31) &&
  parseBirthday(year, month, day) !== undefined;

/**
 * One fault is told at a time, the birthday's first. What was said about the nickname stands until
 * everything is right.
 */
export function check(last: Checked, entries: Entries): Checked {
  const { year, month, day, nickname } = entries;
  const isBirthdayTyped = year.length === 4 && month !== '' && day !== '';
  if (!isBirthdayValid(entries)) return { ...last, isValid: false, isBirthdayTyped };
  const isNicknameTooShort = nickname.length < 2;
  const isNicknameTooLong = nickname.length > 12;
  return {
    isValid: !isNicknameTooShort && !isNicknameTooLong,
    isBirthdayTyped,
    isNicknameTooShort,
    isNicknameTooLong,
  };
}
