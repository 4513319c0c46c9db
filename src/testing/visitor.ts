/*
 * Plays somebody who registers, from the choice of a country to the step a test wants to look at.
 * `visitor` runs the registration and push notification sagas against `service`, whose answers a
 * test can replace one by one, for instance with `offline` or through `except`. Actions go in
 * through `send`, which waits for the store to settle, and the outcome is read from the register
 * state.
 */
import { countryData } from '@/features/welcome/countries';
import { saveCountryRequested } from '@/features/welcome/actions';
import { pushNotificationSaga } from '@/features/pushNotification/saga';
import { testStore, type Replies } from '@/store/testStore';
import {
  setDOBDay,
  setDOBMonth,
  setDOBYear,
  setGender,
  setLocation,
  setNickname,
  setPassword,
  setPhone,
  submitFirstStep,
  submitStep1,
  submitStep3,
} from '@/features/register/actions';
import { RegisterSaga } from '@/features/register/saga';

export const create = 'POST /v4/users/create/';
export const verify = 'POST /v1/users/verify_sms_code/';
export const resend = 'POST /v1/users/resend_sms/';
export const read = 'GET /v1/users/get_registration';
export const signIn = 'POST /v2/users/login/';

export const created = { result: true, message: null, email: null, name: null, itu_code: '81' };
/**
 * The spread comes first so that the name here replaces the null one. Its token differs from the
 * "auth" that creating the account gives, so a test can tell which of the two was kept.
 */
export const registration = {
  ...created,
  user_id: 7,
  name: 'Aoi',
  mobile_phone: '09011112222',
  auth_token: 'not this one',
  confirmed: true,
  sms_confirmed: true,
  incomming_relations_count: 0,
  within_month_incomming_relation_count: 0,
  within_week_incomming_relation_count: 0,
  incomming_matches_count: 0,
  incomming_favorites_count: 0,
  outcomming_relations_count: 0,
  outcomming_matches_count: 0,
  outcomming_favorites_count: 0,
  unique_key: 'room-7',
};
export const offline = { status: 503, body: {} };

/** A service that gives the tokens t1, t2 and, for the account, "auth". */
export const service: Replies = {
  // The token sent decides the answer, so the calls form a chain: none gives t1, t1 gives t2, and
  // any other gives the account with its final token and id. No count is kept, and repeating a
  // call repeats its answer.
  [create]: ({ body }) => {
    const { user_create_token: token } = body as Record<string, string>;
    if (!token) return { body: { ...created, user_create_token: 't1' } };
    if (token === 't1') return { body: { ...created, user_create_token: 't2' } };
    return { body: { ...created, auth_token: 'auth', user_id: 7 } };
  },
  [verify]: { body: { result: true, message: '' } },
  [resend]: { body: { result: true, message: '' } },
  [read]: { body: registration },
  'POST /v1/users/post_version_info/': { body: {} },
};

export const tokyo = { id: 13, name: '東京都', enabled: true, sortOrder: 13, nonSelected: false };

export function visitor(replies: Replies = {}) {
  // Replies given by the test come last and replace the default for the same route.
  const run = testStore([RegisterSaga, pushNotificationSaga], { ...service, ...replies });
  const register = () => run.store.getState().register;
  // The actions are dispatched back to back and settled once at the end. Where one needs the
  // outcome of another, send them in separate calls.
  const send = async (...actions: Parameters<typeof run.store.dispatch>[0][]) => {
    actions.forEach((action) => run.store.dispatch(action));
    await run.settle();
  };
  return {
    ...run,
    register,
    send,
    /** Types everything, and goes on until `step` shows. */
    async reaches(step: 1 | 2 | 3) {
      // The submission stands last because it works on what the setters before it have stored.
      await send(
        saveCountryRequested(countryData().JP),
        setGender('female'),
        setDOBYear('1990'),
        setDOBMonth('4'),
        setDOBDay('05'),
        setNickname('Aoi'),
        setLocation(tokyo),
        setPhone('09011112222'),
        setPassword('pass word'),
        submitFirstStep('female'),
      );
      // Each later step is submitted only after the one before has settled; step 3 goes through
      // both submissions.
      if (step > 1) await send(submitStep1(false));
      if (step > 2) await send(submitStep3());
      // Fails here, at the cause, when a changed reply kept the form from getting this far.
      expect(register().activeStep).toBe(step);
    },
  };
}

/**
 * Repeats values that `reaches` types, for comparing with the state; change both together.
 */
export const typed = { nickname: 'Aoi', dobYear: '1990', phone: '09011112222', location: tokyo };

/** The answers of the account's calls, but for those that carry `token`. */
export const except = (token: string, answer: Replies[string]): Replies => ({
  // With `except('t1', offline)` the first call, which has no token, still gets t1, and the
  // second, which sends it, gets the 503. The other calls fall back to `service`, not to replies
  // given to `visitor`.
  [create]: (call) => {
    const isMeant = (call.body as Record<string, string>).user_create_token === token;
    const chosen = isMeant ? answer : service[create];
    // A reply is either a fixed answer or a function of the call, and both kinds have to work
    // here.
    return typeof chosen === 'function' ? chosen(call) : chosen!;
  },
});
