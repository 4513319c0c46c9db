/*
 * Turns the state of a date into the label and the colour of its pill. Both know the same three
 * statuses; for others the text is empty and the colour undefined, and the row then draws no pill.
 */
import type { ScheduleRecord } from '@/features/schedule/records';
import { ScheduleStatus } from '@/features/schedule/status';
import { t } from '@/localization/translate';
import type { ColorName } from '@/theme/theme';

interface Listed {
  /** The partner. */
  userId: number;
  schedule: Pick<ScheduleRecord, 'status' | 'offerUserId' | 'offeredUserId' | 'cancelOfferUserId'>;
}

const text = (name: string) => t(`scheduleList.scheduleStatus.${name}`);

/** How far the two are, as the member reads it; nothing about a date that is no more. */
export function getScheduleStatusText({ userId, schedule }: Listed): string {
  const { status, offeredUserId, cancelOfferUserId } = schedule;
  if (status === ScheduleStatus.OfferConfirmed) return text('OfferConfirmed');
  if (status === ScheduleStatus.Offer) {
    // With partner 7, an offeredUserId of 7 means that the offer went to the partner, so the
    // member is the one sending.
    return text(offeredUserId === userId ? 'SendingOffer' : 'ReceivingOffer');
  }
  if (status === ScheduleStatus.CancelOffer) {
    // The other way round from the offer: this id names who cancels, so with partner 7 a value of
    // 7 means that the member receives it.
    return text(cancelOfferUserId === userId ? 'ReceivingCancel' : 'SendingCancel');
  }
  return '';
}

/**
 * A new status needs an entry here as well as a text above, or its row shows no pill.
 */
const colors: Partial<Record<ScheduleStatus, ColorName>> = {
  [ScheduleStatus.Offer]: 'quorelPink',
  [ScheduleStatus.OfferConfirmed]: 'quorelPurple',
  [ScheduleStatus.CancelOffer]: 'placeholder',
};
export const getScheduleButtonColor = ({ schedule }: Listed): ColorName | undefined =>
  colors[schedule.status];
