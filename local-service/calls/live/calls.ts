/*
 * Joins the room, follow and ranking calls into one list.
 */
import { followCalls } from './follows.ts';
import { rankingCalls } from './rankings.ts';
import { roomCalls } from './room.ts';

export const liveCalls = [...roomCalls, ...followCalls, ...rankingCalls];
