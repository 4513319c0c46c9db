/*
 * Takes a newcomer from the first form to a confirmed account. The create call is posted three
 * times: sex and country open a draft, name, birthday and address complete it, and contact and
 * password turn it into an account. The draft waits in world.drafts under a token that the client
 * must send back; the last step answers with an auth token instead. After that verifyCode compares
 * the code that was sent and moves the waiting phone number or address into place, and resend
 * sends another code.
 */
import { randomBytes } from 'node:crypto';
import { memberCall, openCall } from '../../core/call.ts';
import type { CallRequest, MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import type { Reply } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { mastersOf } from '../../masters/index.ts';
import { ituCodes } from '../../records/login.ts';
import { ageOn } from '../../members/birthday.ts';
import { issueToken } from '../../world/tokens.ts';
import type { Draft } from '../../world/world.ts';
import { checkContact } from './contact.ts';

/** The answer to each of the three steps that create an account. */
interface CreateStep {
  result: true;
  message: string | null;
  email: string | null;
  name: string | null;
  itu_code: string | null;
  user_create_token?: string;
  auth_token?: string;
  user_id?: number;
  unique_key?: string;
}

/**
 * Fills in what the three replies share. The fields come last, so a step can override the
 * defaults, as contactStep does with email.
 */
const step = (draft: Draft, fields: Partial<CreateStep>): Reply =>
  ok<CreateStep>({
    result: true,
    message: null,
    email: null,
    name: draft.step1?.name ?? null,
    itu_code: ituCodes[draft.country],
    ...fields,
  });

/** Keeps the draft under a fresh token; the one before it is used up. */
function keep(request: CallRequest, draft: Draft, used?: string): Reply {
  // Only a step that succeeded gets here, since refusals throw earlier. After a refused birthday
  // the client can therefore try again with the same token.
  if (used !== undefined) request.world.drafts.delete(used);
  const token = randomBytes(16).toString('hex');
  request.world.drafts.set(token, draft);
  return step(draft, { user_create_token: token });
}

function firstStep(request: CallRequest): Reply {
  const sex = request.body.text('sex');
  if (sex !== 'female' && sex !== 'male') throw new Refusal('missing', errorCode.lackRequestParam);
  return keep(request, { country: request.country, sex });
}

function birthdayStep(request: CallRequest, draft: Draft, token: string): Reply {
  const { body } = request;
  const match = /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(body.text('birthday'));
  const name = body.text('name');
  const addressId = body.number('prof_address_id');
  if (!match || name === '' || addressId === undefined) {
    throw new Refusal('missing', errorCode.lackRequestParam);
  }
  // slice drops the full match and leaves the three groups. They are all set whenever the pattern
  // matches, so the empty defaults merely satisfy the types.
  const [year = '', month = '', day = ''] = match.slice(1);
  // Brings the date to a fixed width: 2000-1-5 becomes 2000-01-05.
  const birthday = `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`;
  if (ageOn(birthday, new Date()) < 18) throw new Refusal('underAge', errorCode.denied);
  return keep(request, { ...draft, step1: { name, birthday, addressId } }, token);
}

function contactStep(request: CallRequest, draft: Draft, token: string): Reply {
  const { body, world, country } = request;
  // A token from the first step, sent without a birthday, ends up here with a draft that has no
  // name or birthday yet.
  if (!draft.step1) throw new Refusal('startOver', errorCode.unauthenticated, 401);
  const phone = body.text('unconfirmed_mobile_phone');
  const email = body.text('email');
  const password = body.text('password');
  // Japanese accounts are confirmed by phone and the others by e-mail, so this is the contact that
  // must be present and that receives the code.
  const contact = country === 'JP' ? phone : email;
  if (contact === '') throw new Refusal('missing', errorCode.lackRequestParam);
  checkContact(request, contact);
  if (password.length < 6) throw new Refusal('badPassword');
  const account = world.register({ ...draft.step1, country, sex: draft.sex, phone, email, password });
  // The draft goes only once the account exists. A taken contact or a password of five characters
  // throws before this, and the token stays usable.
  world.drafts.delete(token);
  world.sendCode(account, country === 'JP' ? 'sms' : 'email', contact, 'registration');
  return step(draft, {
    email: email || null,
    auth_token: issueToken(account.id),
    user_id: account.id,
    unique_key: account.uniqueKey,
  });
}

const create = openCall('POST', '/v4/users/create/', (request) => {
  const { body, world } = request;
  const token = body.text('user_create_token');
  if (token === '') return firstStep(request);
  const draft = world.drafts.get(token);
  // A draft belongs to the country it was begun in, because the country decides in the last step
  // which contact is required.
  if (!draft || draft.country !== request.country) {
    throw new Refusal('startOver', errorCode.unauthenticated, 401);
  }
  // The presence of a birthday tells the second step from the third. With the newest token the
  // second step can be repeated, which overwrites step1.
  return body.has('birthday') ? birthdayStep(request, draft, token) : contactStep(request, draft, token);
});

interface Prefecture {
  id: number;
  name: string;
  enabled: boolean;
  sort_order: number;
  non_selected: boolean;
}

const prefectures = openCall('GET', '/v1/profile_masters/prefecture/', ({ country }) =>
  ok({
    result: true,
    message: '',
    contents: mastersOf(country).prefecture.map(({ id, name }, index): Prefecture => ({
      id,
      name,
      enabled: true,
      sort_order: index + 1,
      non_selected: false,
    })),
  }),
);

const verifyCode = memberCall('POST', '/v1/users/verify_sms_code/', 'query or body', (request) => {
  const { me, world, body, language } = request;
  const code = body.text('sms_verification_code');
  // An empty code is refused by itself, whatever lastCode returns.
  if (code === '' || code !== world.lastCode(me)) throw new Refusal('wrongCode');
  // Somebody else may have confirmed the same contact since the code was sent, so it is checked
  // again. Both contacts are checked before either is written, and passing me keeps the member's
  // own from counting as taken.
  for (const contact of [me.unconfirmedPhone, me.unconfirmedEmail]) {
    if (contact !== null) checkContact(request, contact, me);
  }
  // Where nothing is waiting, the present value stays: confirming a new phone number does not
  // touch the e-mail address.
  me.phone = me.unconfirmedPhone ?? me.phone;
  me.email = me.unconfirmedEmail ?? me.email;
  me.unconfirmedPhone = null;
  me.unconfirmedEmail = null;
  me.confirmed = true;
  return done(say(language, 'welcome'));
});

/** Sends the code again, to a corrected number or address when one comes along. */
function resend(request: MemberRequest, way: 'sms' | 'call'): Reply {
  const { me, world, body, country, language } = request;
  const byPhone = country === 'JP';
  const waiting = byPhone ? me.unconfirmedPhone : me.unconfirmedEmail;
  // An empty text falls back to the contact that is already waiting. If there is none either, the
  // result is null and the call is refused.
  const contact = body.text(byPhone ? 'unconfirmed_mobile_phone' : 'email') || waiting;
  if (contact === null) throw new Refusal('missing', errorCode.lackRequestParam);
  checkContact(request, contact, me);
  // The contact that the code goes to must also be the waiting one, since verifyCode confirms
  // whatever is stored here.
  if (byPhone) me.unconfirmedPhone = contact;
  else me.unconfirmedEmail = contact;
  // The way matters for phones only; outside Japan both resend calls send an e-mail. A member who
  // is confirmed already is changing a contact, not registering.
  world.sendCode(me, byPhone ? way : 'email', contact, me.confirmed ? 'change' : 'registration');
  return done(say(language, 'codeSent'));
}

const resendSms = memberCall('POST', '/v1/users/resend_sms/', 'query or body', (request) =>
  resend(request, 'sms'),
);
const resendCall = memberCall('POST', '/v1/users/resend_call/', 'query or body', (request) =>
  resend(request, 'call'),
);

export const registrationCalls = [create, prefectures, verifyCode, resendSms, resendCall];
