/*
 * Signs members in, sends codes for forgotten passwords, and reads or changes the registration
 * data. Both open calls find the account through knownMember by e-mail address or phone number;
 * the member calls already have it as me. Signing in and readRegistration answer with the same
 * loginRecord.
 */
import { memberCall, openCall } from '../../core/call.ts';
import type { CallRequest } from '../../core/call.ts';
import { created, done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { loginRecord } from '../../records/login.ts';
import type { Account } from '../../world/account.ts';
import { issueToken } from '../../world/tokens.ts';
import { checkContact, isEmail } from '../registration/contact.ts';

const contactOf = ({ body }: CallRequest) => body.text('email') || body.text('mobile_phone');

/**
 * The caller chooses the refusal: signing in reports a wrong login, a forgotten password an
 * unknown member.
 */
function knownMember(request: CallRequest, otherwise: 'wrongLogin' | 'noSuchMember'): Account {
  const account = request.world.byContact(contactOf(request), request.country);
  if (!account) throw new Refusal(otherwise, errorCode.invalid);
  return account;
}

const signIn = openCall('POST', '/v2/users/login/', (request) => {
  const account = knownMember(request, 'wrongLogin');
  if (account.password !== request.body.text('password')) throw new Refusal('wrongLogin');
  // Comes after the password, so only somebody who knows it learns of the ban.
  if (account.banned) throw new Refusal('banned', errorCode.forcedWithdrawal, 403);
  account.currentSignInAt = new Date().toISOString();
  account.online = true;
  return created(loginRecord(account, request.world, issueToken(account.id)));
});

const forgotPassword = openCall('POST', '/v1/users/forgot_password/', (request) => {
  const account = knownMember(request, 'noSuchMember');
  const contact = contactOf(request);
  // What does not have the form of an e-mail address is taken for a phone number and gets its code
  // by sms.
  request.world.sendCode(account, isEmail(contact) ? 'email' : 'sms', contact, 'password');
  return done(say(request.language, 'codeSent'));
});

/**
 * The token in the query goes back into the record as it came; no new one is issued.
 */
const readRegistration = memberCall('GET', '/v1/users/get_registration', 'query', (request) =>
  ok(loginRecord(request.me, request.world, request.query.text('auth_token'))),
);

/** One call changes the phone number, the password or the e-mail address, told apart by the fields it carries. */
const updateRegistration = memberCall('POST', '/v2/users/update_registration', 'query or body', (request) => {
  const { query, body, me, world, language } = request;
  const phone = query.text('unconfirmed_mobile_phone') || body.text('unconfirmed_mobile_phone');
  // The phone number comes first, so a request that also carries a password changes only the
  // number. It waits as unconfirmed, and the code goes to the new number.
  if (phone !== '') {
    checkContact(request, phone, me);
    me.unconfirmedPhone = phone;
    world.sendCode(me, 'sms', phone, 'change');
    return done(say(language, 'codeSent'));
  }
  // Asks whether the field is there, not whether it has text: an empty password is thereby refused
  // as too short instead of being read as a change of e-mail address.
  if (body.has('password')) {
    if (body.text('current_password') !== me.password) throw new Refusal('wrongCurrentPassword');
    if (body.text('password').length < 6) throw new Refusal('badPassword');
    me.password = body.text('password');
    return done(say(language, 'saved'));
  }
  const email = body.text('email');
  // checkContact alone would not do, because it also accepts phone numbers: 0901234567 has no @
  // and would pass there.
  if (!isEmail(email)) throw new Refusal('badEmail');
  checkContact(request, email, me);
  me.email = email;
  return done(say(language, 'saved'));
});

export const signInCalls = [signIn, forgotPassword, readRegistration, updateRegistration];
