import type { Call } from '../core/call.ts';
import { masterCalls } from './masters/calls.ts';
import { profileCalls } from './profile/calls.ts';
import { registrationCalls } from './registration/calls.ts';
import { visitorCalls } from './registration/visitors.ts';
import { signInCalls } from './signIn/calls.ts';
import { startCalls } from './start/calls.ts';

/** Every call that the service answers, one folder per subject. */
export const calls: Call[] = [
  ...signInCalls,
  ...registrationCalls,
  ...visitorCalls,
  ...startCalls,
  ...masterCalls,
  ...profileCalls,
];
