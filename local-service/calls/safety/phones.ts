/*
 * Keeps the phone numbers that a member has blocked in the set me.blockedPhones. Every number
 * passes through digits on its way in and when it is removed, so differently written forms of it
 * meet.
 */
import { memberCall } from '../../core/call.ts';
import { pageOf } from '../../core/pages.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';

const path = '/v1/users/blocked_phones';
const pageSize = 20;

/**
 * Drops everything but digits: "+81 90-1234" becomes "81901234".
 */
const digits = (text: string) => text.replace(/\D/g, '');

const blockPhone = memberCall('POST', path, 'query', ({ me, body }) => {
  const phone = digits(body.text('phone_number'));
  if (phone === '') throw new Refusal('badPhone', errorCode.lackRequestParam);
  me.blockedPhones.add(phone);
  return done();
});

const blockContacts = memberCall('POST', `${path}/import_phone_numbers`, 'query', ({ me, body }) => {
  const phones = body.text('phone_numbers').split(',').map(digits);
  // Entries without a digit are skipped, so one bad contact does not stop the import. The set
  // ignores repeats.
  for (const phone of phones) if (phone !== '') me.blockedPhones.add(phone);
  return done();
});

/**
 * A set keeps the order of insertion, so reversing the copy lists the newest number first.
 * Blocking a number again does not move it up.
 */
const readPhones = memberCall('GET', path, 'query', ({ me, query }) =>
  ok({
    result: true,
    message: '',
    blocked_phones: pageOf([...me.blockedPhones].reverse(), query, pageSize).map((phone_number) => ({
      phone_number,
    })),
  }),
);

const unblockPhone = memberCall('POST', `${path}/delete`, 'query', ({ me, body }) => {
  me.blockedPhones.delete(digits(body.text('phone_number')));
  return done();
});

export const phoneCalls = [blockPhone, blockContacts, readPhones, unblockPhone];
