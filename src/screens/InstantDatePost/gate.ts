import type { InstantDateMe, InstantDatePaymentInfo } from '@/features/meetUp/instantDates/records';

interface Standing {
  me: InstantDateMe;
  paymentInfo: InstantDatePaymentInfo;
  isIndonesian: boolean;
  /** This build sells no tickets. */
  isPear: boolean;
}

/**
 * Where a man's finished offer leads: to the women, or first to what it takes. The service alone knows whether a ticket
 * still runs.
 */
export function wayOfOffer({ me, paymentInfo, isIndonesian, isPear }: Standing): 'post' | 'ticket' | 'plan' {
  if (me.paymentLimitAt || me.neverUsed || isIndonesian) return 'post';
  return paymentInfo.wasPurchased && !isPear ? 'ticket' : 'plan';
}
