/*
 * Runs scrub over one secret in the forms that a login takes in addresses, forms, records and
 * headers, then checks that harmless texts and values come through unchanged.
 */
import { scrub, scrubbed } from './scrub';

const record = { auth_token: 's3cr3t', profile: { name: 'Aoi' } };

it.each([
  [
    'an address',
    'GET https://quorel.example/v1/me?auth_token=s3cr3t failed',
    'GET https://quorel.example/v1/me failed',
  ],
  ['a form', 'authentication_code=s3cr3t&sex=male', 'authentication_code=…&sex=male'],
  ['a record', JSON.stringify(record), '{"auth_token":…,"profile":{"name":"Aoi"}}'],
  ['a record in a record', JSON.stringify({ sent: JSON.stringify(record) }), undefined],
  ['a record in our own names', "{ authToken: 's3cr3t', page: 2 }", '{ authToken: …, page: 2 }'],
  ['a header', 'Authorization: Bearer s3cr3t', 'Authorization: …'],
  ['a header of our own', 'X-Auth-Token: s3cr3t; Accept: text/html', 'X-Auth-Token: …; Accept: text/html'],
  ['a password with blanks and marks', '{"password":"my \\"s3cr3t s3cr3t"}', '{"password":…}'],
])('no login gets into a report from %s', (_, text, sent) => {
  // The secret must be gone in each case; the exact result is compared only where the row gives
  // one, which the record in a record doesn't.
  expect(scrub(text)).not.toContain('s3cr3t');
  if (sent) expect(scrub(text)).toBe(sent);
});

it('leaves what helps to find the fault', () => {
  for (const text of [
    'Request failed with status code 503',
    'Unexpected token < in JSON',
    'https://quorel.example/a',
  ]) {
    expect(scrub(text)).toBe(text);
  }
  // The header's text alone has nothing that scrub could recognise, so it is the key that gets it
  // replaced. The number 503 passes as it is.
  expect(scrubbed({ headers: [{ 'X-Auth-Token': 's3cr3t' }], status: 503 })).toEqual({
    headers: [{ 'X-Auth-Token': '…' }],
    status: 503,
  });
});
