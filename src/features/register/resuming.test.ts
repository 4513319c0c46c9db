/*
 * Checks what a registration under way keeps and what it drops when the service refuses its token,
 * when the country changes, and when the app starts again from what the phone has stored. What was
 * typed mostly outlives these events, while the step reached depends on a token that is still
 * there. Replies can be held back and released late, to show that an abandoned step no longer
 * changes anything.
 */
import { countryData } from '@/features/welcome/countries';
import { saveCountryRequested } from '@/features/welcome/actions';
import { keptOnPhone } from '@/testing/keptOnPhone';
import { create, created, service, visitor, typed, except } from '@/testing/visitor';

import { setAuthenticationCode, setNickname, submitFirstStep, submitStep1, submitStep3 } from './actions';

// Step 3 carries `t2`, which is refused here. The saga stores the message first and then clears
// the token, which leads back to step 0.
it('begins again with everything typed once the service has dropped the registration', async () => {
  const { reaches, register, send } = visitor(
    except('t2', { status: 401, body: { result: false, message: 'Start over', error_code: 1 } }),
  );
  await reaches(2);
  await send(submitStep3());
  expect(register()).toMatchObject({ ...typed, activeStep: 0, createToken: null, requesting: false });
  await send(submitFirstStep('female'));
  // The message is still there after the first step has succeeded again.
  expect(register()).toMatchObject({ activeStep: 1, createToken: 't1', failureMessage: 'Start over' });
});

it('begins again, without the other country’s places, when the member changes the country', async () => {
  // Holds the resolvers of create requests made while `isSlow` is true, so the test decides when
  // they are answered.
  const late: ((reply: { body: unknown }) => void)[] = [];
  let isSlow = false;
  const { reaches, register, send, settle } = visitor({
    [create]: (call) =>
      isSlow
        ? new Promise<{ body: unknown }>((resolve) => late.push(resolve))
        : (service[create] as (sent: typeof call) => { body: unknown })(call),
  });
  await reaches(1);
  isSlow = true;
  // The step is still unanswered when the country changes, which ends the wait for it.
  await send(submitStep1(false), saveCountryRequested(countryData().ID));
  const fresh = { ...typed, location: null, activeStep: 0, createToken: null, requesting: false };
  expect(register()).toMatchObject(fresh);
  await send(submitFirstStep('female'), saveCountryRequested(countryData().JP));
  // `splice(0)` empties the list, so each held request is answered once.
  const answerLate = () =>
    late.splice(0).forEach((reply) => reply({ body: { ...created, user_create_token: 'old' } }));
  answerLate();
  await settle();
  // Two late answers, one from each country, offered the token `old`; neither was taken.
  expect(register()).toMatchObject(fresh);

  // The step of the one country holds up none of the other.
  await send(submitFirstStep('female'));
  // This time the request belongs to the current registration, so `old` is accepted and step 1 can
  // be sent with it.
  answerLate();
  await settle();
  await send(submitStep1(false), saveCountryRequested(countryData().ID));
  isSlow = false;
  await send(submitFirstStep('female'));
  // A press is ignored while an earlier one is under way, so this goes through only because the
  // change of country released the unanswered step.
  await send(submitStep1(false));
  expect(register()).toMatchObject({ activeStep: 2, createToken: 't2', requesting: false });
  // The same country again, as the first screen says it whenever it opens, changes nothing.
  await send(saveCountryRequested(countryData().ID));
  expect(register().activeStep).toBe(2);
});

it('keeps no password, code or token where others could read it, and resumes without them', async () => {
  const { reaches, send, store } = visitor();
  await reaches(3);
  await send(setAuthenticationCode('123456'));
  const { plain, secure, started } = keptOnPhone();
  const first = await started(store);
  // Changed after storing has begun, so that there is something new to write; `flush` waits for
  // it.
  await send(setNickname('Aoi H'));
  await first.flush();
  expect([...plain.values()].join()).toContain('Aoi H');
  // The quotes keep a field name such as `authToken` from matching.
  expect([...plain.values()].join()).not.toMatch(/pass word|123456|"auth"|"t2"/);

  // A fresh store on the same storage stands for the next start. The login token returns, though
  // plain storage doesn't hold it; the password doesn't.
  const next = visitor();
  await started(next.store);
  expect(next.register()).toMatchObject({
    activeStep: 3,
    authToken: 'auth',
    password: null,
    nickname: 'Aoi H',
  });

  // A step whose token is gone could never be finished.
  secure.clear();
  const later = visitor();
  await started(later.store);
  expect(later.register()).toMatchObject({ activeStep: 0, nickname: 'Aoi H', phone: '09011112222' });
});
