/*
 * Joins the reading, changing and feedback calls of appointments into one list.
 */
import { feedbackCalls } from './feedback.ts';
import { appointmentReadCalls } from './read.ts';
import { appointmentWriteCalls } from './write.ts';

export const appointmentCalls = [...appointmentReadCalls, ...appointmentWriteCalls, ...feedbackCalls];
