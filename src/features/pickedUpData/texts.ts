/** How the figures of a report are put into words. */
import dayjs from 'dayjs';
import localized from 'dayjs/plugin/localizedFormat';

import { t } from '@/localization/translate';

import type { UserType } from './records';

dayjs.extend(localized);

/** Day and time as the member's language writes them. */
export const localizedFormat = (time: string): string => dayjs(time).format('lll');

const minute = 60;
const hour = 60 * minute;
const day = 24 * hour;
const week = 7 * day;

/** Each up to its bound, that included. */
const responseTimes = [
  { upTo: minute, key: 'WithinOneMinute', unit: minute },
  { upTo: hour, key: 'Minute', unit: minute },
  { upTo: day, key: 'Hour', unit: hour },
  { upTo: week, key: 'Day', unit: day },
  { upTo: 31 * day, key: 'Week', unit: week },
  { upTo: Infinity, key: 'MoreThanOneMonth', unit: week },
];

/** How long a member takes to answer. */
export function convertSecondToResponseTimeText(seconds: number): string {
  const { key, unit } = responseTimes.find(({ upTo }) => seconds <= upTo)!;
  const count = Math.floor(seconds / unit);
  return t(`profileDetail.pickedUpData.responseTime.${key}`, { [key.toLowerCase()]: count });
}

export const Characteristics = {
  Hunter: 'Hunter',
  Princess: 'Princess',
  Sniper: 'Sniper',
  Apprentice: 'Apprentice',
} as const;
export type Characteristics = (typeof Characteristics)[keyof typeof Characteristics];

export const ColorCharacteristics = { White: 'White', Yellow: 'Yellow', Red: 'Red' } as const;
export type ColorCharacteristics = (typeof ColorCharacteristics)[keyof typeof ColorCharacteristics];

/** The service tells them in Japanese, whatever the member's language. */
const types = new Map<string, Characteristics>([
  ['ハンター', Characteristics.Hunter],
  ['スナイパー', Characteristics.Sniper],
  ['ハンター見習い', Characteristics.Apprentice],
]);
const colors = new Map<string, ColorCharacteristics>([
  ['白色', ColorCharacteristics.White],
  ['黄色', ColorCharacteristics.Yellow],
]);

export const convertUserTypeToCharacteristics = ({ type, color }: Pick<UserType, 'type' | 'color'>) => ({
  characteristics: types.get(type) ?? Characteristics.Princess,
  colorCharacteristics: colors.get(color) ?? ColorCharacteristics.Red,
});
