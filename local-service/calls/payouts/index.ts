/*
 * Joins the bank lookups and the transfer calls into one list.
 */
import { bankCalls } from './banks.ts';
import { transferCalls } from './transfers.ts';

export const payoutCalls = [...bankCalls, ...transferCalls];
