/*
 * Joins the calls of men and of women into one list.
 */
import { offeringCalls } from './offering.ts';
import { receivingCalls } from './receiving.ts';

export const instantDateCalls = [...offeringCalls, ...receivingCalls];
