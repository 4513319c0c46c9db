/*
 * Turns an appointment of the world into two records for clients. One carries each proposed day
 * with its selection mark, whatever the state of the appointment; the other exists only after an
 * answer and carries a single day. Both write their times through inJapan.
 */
import { inJapan } from '../core/times.ts';
import type { Appointment, AppointmentStatus } from '../world/appointments.ts';
import { dayOf } from '../world/appointments.ts';
import { matchIdOf, roomOf } from '../world/chats.ts';

export interface Schedule {
  id: number;
  status: AppointmentStatus;
  user_id: number;
  target_user_id: number;
  room_id: string;
  /**
   * All proposed days, in the order of the appointment; selected is copied from each.
   */
  target_dates: { id: number; target_date: string; selected: boolean }[];
  cancel_offer_user_id: number | null;
}

/**
 * The room is not stored in the appointment but worked out from its two members.
 */
export const schedule = (appointment: Appointment): Schedule => ({
  id: appointment.id,
  status: appointment.status,
  user_id: appointment.from,
  target_user_id: appointment.to,
  room_id: roomOf(appointment.from, appointment.to),
  target_dates: appointment.dates.map(({ id, at, selected }) => ({ id, target_date: inJapan(at), selected })),
  cancel_offer_user_id: appointment.cancelledBy,
});

/** A date that both agreed on, as the list of conversations knows it. */
export interface CurrentAppointment {
  id: number;
  user_match_id: number;
  status: AppointmentStatus;
  offer_user_id: number;
  offered_at: string;
  target_date: string;
  offer_comment: string;
  offer_confirmed_user_id: number;
  offer_confirmed_at: string;
  /**
   * Comes from the appointment, while the reason and times of a cancellation are sent as null.
   */
  cancel_offer_user_id: number | null;
  cancel_reason: string | null;
  cancel_offered_at: string | null;
  cancel_confirmed_user_id: number | null;
  cancel_confirmed_at: string | null;
  is_read: boolean;
  created_at: string;
  updated_at: string;
}

/**
 * Gives null when there is no appointment or no answer yet. The status is passed on unchecked, so
 * the caller chooses which appointment counts as current.
 */
export function currentAppointment(appointment: Appointment | undefined): CurrentAppointment | null {
  if (!appointment || appointment.answeredAt === null) return null;
  // Each time is used twice: the offer also as created_at, the answer also as updated_at. A later
  // cancellation therefore does not move updated_at.
  const [offeredAt, answeredAt] = [inJapan(appointment.offeredAt), inJapan(appointment.answeredAt)];
  return {
    id: appointment.id,
    user_match_id: matchIdOf(appointment.from, appointment.to),
    status: appointment.status,
    offer_user_id: appointment.from,
    offered_at: offeredAt,
    target_date: inJapan(dayOf(appointment)),
    offer_comment: '',
    offer_confirmed_user_id: appointment.to,
    offer_confirmed_at: answeredAt,
    cancel_offer_user_id: appointment.cancelledBy,
    cancel_reason: null,
    cancel_offered_at: null,
    cancel_confirmed_user_id: null,
    cancel_confirmed_at: null,
    is_read: true,
    created_at: offeredAt,
    updated_at: answeredAt,
  };
}
