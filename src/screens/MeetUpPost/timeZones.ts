import afternoon from '@assets/icons/meet-up-post/afternoon.webp';
import evening from '@assets/icons/meet-up-post/evening.webp';
import morning from '@assets/icons/meet-up-post/morning.webp';
import night from '@assets/icons/meet-up-post/night.webp';
import whenever from '@assets/icons/meet-up-post/whenever.webp';

import { TimeZone } from '@/features/meetUp/meetUpTime';
import { t } from '@/localization/translate';

/** In the order in which they are offered. */
export const timeZones = [
  TimeZone.Morning,
  TimeZone.Noon,
  TimeZone.Evening,
  TimeZone.Night,
  TimeZone.Whenever,
];

const looks = {
  [TimeZone.Whenever]: [whenever, 'Whenever'],
  [TimeZone.Morning]: [morning, 'Morning'],
  [TimeZone.Noon]: [afternoon, 'Noon'],
  [TimeZone.Evening]: [evening, 'Evening'],
  [TimeZone.Night]: [night, 'Night'],
} as const;

export function getTimeZoneObject(timeZone: number | undefined) {
  const [image, name] = looks[timeZone as TimeZone] ?? looks[TimeZone.Whenever];
  return { image, timeZoneText: t(`meetUpPost.timeZone.${name}`) };
}
