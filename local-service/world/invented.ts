import { readyIds } from '../ready-members.ts';
import type { Account } from './account.ts';

const ready = new Set(Object.values(readyIds));

/** Nobody signs in as an invented member; whoever signs up gets a higher number. */
export const isInvented = ({ id }: Account): boolean => !ready.has(id) && id < 900_000;
