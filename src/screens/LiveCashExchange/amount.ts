import type { LiveInfoTransferRequest } from '@/features/liveCashExchange/records';

/** The amount that was typed, if the text is one as a whole; nothing typed is 0. */
export function amountIn(text: string): number | undefined {
  // Japanese keyboards write wide digits, too.
  const plain = text.normalize('NFKC').trim();
  if (plain === '') return 0;
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(plain) ? Number(plain) : undefined;
}

type Terms = Pick<LiveInfoTransferRequest, 'amountLowerLimit' | 'transactionFee'>;

/** What arrives at the bank. */
export const depositOf = (amount: number | undefined, terms?: Terms): number | undefined =>
  amount === undefined || !terms ? undefined : Math.round((amount - terms.transactionFee) * 100) / 100;

/** Whether the member may ask for it. */
export function canRequest(
  amount: number | undefined,
  cash: number | undefined,
  terms?: Terms,
): amount is number {
  const deposit = depositOf(amount, terms);
  if (amount === undefined || deposit === undefined || !cash || !terms) return false;
  return amount <= cash && deposit > 0 && amount >= terms.amountLowerLimit;
}
