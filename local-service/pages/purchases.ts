import type { Membership } from '../members/types.ts';
import type { Account } from '../world/account.ts';

const subscribe = (plan: Partial<Membership>) => (account: Account) => {
  account.membership = { ...account.membership, everCharged: true, ...plan };
};
const addPoints = (count: number) => (account: Account) => void (account.points += count);

/** Runs on from the end of a ticket that is still valid. */
const dateTicket = (days: number) => (account: Account) => {
  const from = Math.max(Date.now(), Date.parse(account.dateTicket.until ?? '') || 0);
  account.dateTicket = { ...account.dateTicket, until: new Date(from + days * 86_400_000).toISOString() };
};

/** One page sells all tickets for dates right now; its address names the one that is wanted. */
const dateTickets: Record<string, (account: Account) => void> = {
  'instant-date.payingmember6': dateTicket(1),
  'instant-date.payingmember1': dateTicket(3),
  'instant-date.payingmember3': dateTicket(30),
};

/** What the button on a page of the web site sells, by the last part of the page's path. */
const offers: Record<string, (account: Account) => void> = {
  buy_points: addPoints(100),
  buy_points_lt_modal: addPoints(100),
  purchase: addPoints(100),
  creditcard_subscription: (account) => void (account.hasCard = true),
  buy_coins: (account) => void (account.coins += 500),
  pay: subscribe({ normal: true }),
  pay_gold: subscribe({ normal: true, gold: true }),
  premium: subscribe({ normal: true, gold: true }),
  premium_men: subscribe({ normal: true, gold: true }),
  'vip_presents_1-n': subscribe({ normal: true, gold: true, vip: true, vipBadgeDisplay: true }),
  quorelclub: subscribe({ normal: true, gold: true, vip: true, vipBadgeDisplay: true }),
  quorel_plus: subscribe({ plus: true }),
  instant_date_plan: dateTicket(3),
};

export const offerOf = (pageName: string, productId = ''): ((account: Account) => void) | undefined =>
  offers[pageName] ?? dateTickets[productId];
