/*
 * Merges the message, room, condition and gift calls into one flat list.
 */
import { conditionCalls } from './condition.ts';
import { giftCalls } from './gifts.ts';
import { roomCalls } from './room.ts';
import { sendMessage } from './send.ts';

export const chatCalls = [sendMessage, ...roomCalls, ...conditionCalls, ...giftCalls];
