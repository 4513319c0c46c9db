/*
 * Joins the block, phone and report calls into one list.
 */
import { blockCalls } from './blocks.ts';
import { phoneCalls } from './phones.ts';
import { reportCalls } from './reports.ts';

export const safetyCalls = [...blockCalls, ...phoneCalls, ...reportCalls];
