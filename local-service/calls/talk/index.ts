/*
 * Joins the calls of the Talk tab into one list; callableMembers is a single call and goes in
 * without being spread.
 */
import { availabilityCalls } from './availability.ts';
import { callableMembers } from './callable.ts';
import { talkListCalls } from './lists.ts';
import { memoCalls } from './memos.ts';
import { talkSearchCalls } from './search.ts';
import { templateCalls } from './templates.ts';

export const talkCalls = [
  ...talkListCalls,
  ...talkSearchCalls,
  ...memoCalls,
  ...templateCalls,
  ...availabilityCalls,
  callableMembers,
];
