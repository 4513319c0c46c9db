import type { Call } from '../core/call.ts';
import { appointmentCalls } from './appointments/index.ts';
import { billingCalls } from './billing/calls.ts';
import { boardCalls } from './board/calls.ts';
import { certificationCalls } from './certifications/calls.ts';
import { chatCalls } from './chat/index.ts';
import { favoriteCalls } from './favorites/index.ts';
import { genreCalls } from './genres/calls.ts';
import { instantDateCalls } from './instantDates/index.ts';
import { likeCalls } from './likes/index.ts';
import { liveCalls } from './live/calls.ts';
import { masterCalls } from './masters/calls.ts';
import { otherMemberCalls } from './members/calls.ts';
import { missionCalls } from './missions/calls.ts';
import { noticeCalls } from './notices/calls.ts';
import { notifyCalls } from './notices/settings.ts';
import { payoutCalls } from './payouts/index.ts';
import { phoneCalls } from './phone/calls.ts';
import { pickupCalls } from './pickup/index.ts';
import { profileCalls } from './profile/calls.ts';
import { registrationCalls } from './registration/calls.ts';
import { visitorCalls } from './registration/visitors.ts';
import { safetyCalls } from './safety/index.ts';
import { searchCalls } from './search/calls.ts';
import { settingCalls } from './settings/calls.ts';
import { signInCalls } from './signIn/calls.ts';
import { startCalls } from './start/calls.ts';
import { talkCalls } from './talk/index.ts';
import { visitCalls } from './visitors/calls.ts';

/** Every call that the service answers, one folder per subject. */
export const calls: Call[] = [
  ...signInCalls,
  ...registrationCalls,
  ...visitorCalls,
  ...startCalls,
  ...masterCalls,
  ...profileCalls,
  ...searchCalls,
  ...otherMemberCalls,
  ...likeCalls,
  ...appointmentCalls,
  ...favoriteCalls,
  ...genreCalls,
  ...missionCalls,
  ...noticeCalls,
  ...notifyCalls,
  ...safetyCalls,
  ...settingCalls,
  ...visitCalls,
  ...pickupCalls,
  ...chatCalls,
  ...talkCalls,
  ...boardCalls,
  ...phoneCalls,
  ...instantDateCalls,
  ...certificationCalls,
  ...billingCalls,
  ...liveCalls,
  ...payoutCalls,
];
