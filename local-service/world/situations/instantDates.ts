/*
 * Prepares offers to meet right now: templates, duration and the state of each member's ticket.
 * Most entries write to the named accounts, while 'brief offers' changes a setting of the whole
 * world and ignores the members.
 */
import { ago } from '../../core/times.ts';
import type { Situations } from './types.ts';

export const instantDateSituations: Situations = {
  'open to offers': {
    about: 'the members get offers to meet right now, and have a template for their answers',
    apply: (_, members) => {
      for (const member of members) {
        member.offers.enabled = true;
        const [title, body] =
          member.country === 'JP'
            ? ['はじめまして', '@@さん、はじめまして！ちょうど近くにいます。']
            : ['Salam', 'Halo @@! Aku lagi di dekat situ.'];
        // Replaces the whole list, so the fixed id 1 cannot collide with an earlier template.
        member.messageTemplates = [{ id: 1, title, body, is_auto_applied: false }];
      }
    },
  },
  'brief offers': {
    about: 'an offer to meet right now ends after eight seconds',
    apply: (world) => void (world.instantDates.seconds = 8),
  },
  'free offer used': {
    about: 'the members have used their free offer to meet right now, and never bought a ticket',
    // Changes only this flag and leaves the ticket's `until` as it was.
    apply: (_, members) => {
      for (const member of members) member.dateTicket.hasOffered = true;
    },
  },
  'ticket run out': {
    about: 'the members’ tickets for dates right now have run out',
    apply: (_, members) => {
      // Writes a new ticket that ended an hour ago, since `ago` counts in minutes.
      for (const member of members) member.dateTicket = { until: ago(60), hasOffered: true };
    },
  },
};
