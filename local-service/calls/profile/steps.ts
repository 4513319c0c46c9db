/*
 * Reports and moves the step that a member has reached in setting up the profile. Both calls
 * answer with the same reply, built by stepReply from me.profileStep.
 */
import { memberCall } from '../../core/call.ts';
import { errorCode, ok, Refusal } from '../../core/reply.ts';
import type { Account } from '../../world/account.ts';

interface StepReply {
  result: true;
  message: string | null;
  profile_initialized: boolean;
  initialize_profile_step_for_app: number;
  initialize_profile_step_for_web: number;
}

const finished = 99;

const stepReply = ({ profileStep }: Account): StepReply => ({
  result: true,
  message: null,
  profile_initialized: profileStep.initialized,
  initialize_profile_step_for_app: profileStep.app,
  initialize_profile_step_for_web: profileStep.web,
});

const readStep = memberCall('GET', '/v1/users/initialize_profile_step', 'query', ({ me }) =>
  ok(stepReply(me)),
);

const moveStep = memberCall('POST', '/v1/users/initialize_profile_step', 'body', ({ me, body }) => {
  const step = body.number('step') ?? 0;
  // Steps 1 to 6 and 99 are accepted. A missing step counts as 0 and is refused before anything
  // changes.
  if (!(step >= 1 && step <= 6) && step !== finished) {
    throw new Refusal('missing', errorCode.lackRequestParam);
  }
  // Who has completed the profile once stays so.
  if (!me.profileStep.initialized) me.profileStep = { initialized: step === finished, app: step, web: step };
  // Once initialized is true, posting step 3 changes nothing and the reply repeats the stored
  // values.
  return ok(stepReply(me));
});

export const stepCalls = [readStep, moveStep];
