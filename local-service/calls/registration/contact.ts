import type { CallRequest } from '../../core/call.ts';
import { Refusal } from '../../core/reply.ts';
import type { Account } from '../../world/account.ts';

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/** Refuses a phone number or e-mail address that is none, or that belongs to another confirmed member. */
export function checkContact({ world, country }: CallRequest, contact: string, me?: Account): void {
  const byEmail = contact.includes('@');
  if (byEmail ? !isEmail(contact) : !/^\+?\d{9,15}$/.test(contact)) {
    throw new Refusal(byEmail ? 'badEmail' : 'badPhone');
  }
  const owner = world.byContact(contact, country);
  if (owner && owner !== me) throw new Refusal(byEmail ? 'emailTaken' : 'phoneTaken');
}
