/*
 * Gathers sending, receiving, listing and exchanging of likes into one list of calls.
 */
import { exchangePoints } from './exchange.ts';
import { likeListCalls } from './lists.ts';
import { receivingCalls } from './received.ts';
import { sendingCalls } from './send.ts';

export const likeCalls = [...sendingCalls, ...receivingCalls, ...likeListCalls, exchangePoints];
