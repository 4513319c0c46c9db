import type { FeedbackStatistic } from '@/features/profileDetail/records';

export interface Scale {
  low: string;
  high: string;
  /** Where the member stands, from 0 at the low end to 1 at the high one. */
  place: number;
  /** The ends that say it: the nearer one, or both when it is the middle. */
  fits: { low: boolean; high: boolean };
}

const toOneDecimal = (value: number) => Math.round(value * 10) / 10;

/** How one question was answered. Nothing where the service names no answers. */
export function scaleOf({ contents, value }: FeedbackStatistic): Scale | undefined {
  const [first] = contents;
  if (!first) return undefined;
  const low = contents.reduce((least, one) => (one.content_value < least.content_value ? one : least), first);
  const high = contents.reduce((most, one) => (one.content_value > most.content_value ? one : most), first);
  const length = high.content_value - low.content_value;
  const middle = low.content_value + length / 2;
  const shown = value ?? middle;
  const isMiddle = toOneDecimal(shown) === toOneDecimal(middle);
  return {
    low: low.title,
    high: high.title,
    place: length === 0 ? 0.5 : Math.min(Math.max((shown - low.content_value) / length, 0), 1),
    fits: { low: isMiddle || shown < middle, high: isMiddle || shown >= middle },
  };
}
