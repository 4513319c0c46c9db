import { z } from 'zod';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Replies } from '@/store/testStore';

import { isUnclear } from './envelope';
import { http } from './http';
import { camel, record } from './record';
import { parseReply, parseRows, requireSuccess } from './reply';
import { memberRequest, NotSignedIn, request, type MemberCall } from './request';

const Visitor = record('Visitor', () => z.object({ userId: z.number() }));

function signedIn(replies: Replies = {}) {
  const service = testStore([], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return service;
}

it.each<[string, Omit<MemberCall, 'path'>, string, object]>([
  ['the query', {}, 'GET', { query: { auth_token: 'T' } }],
  [
    'the query of a post',
    { multipart: { a: [1, 2], b: null, c: undefined, 'd[]': [1, 2] } },
    'POST',
    { body: { a: '1,2', b: '', 'd[]': '2' } },
  ],
  [
    'a JSON body',
    { json: { a: 1 }, tokenIn: 'body' },
    'POST',
    { query: {}, body: { auth_token: 'T', a: 1 } },
  ],
  ['a body of its own', { tokenIn: 'body', method: 'patch' }, 'PATCH', { body: { auth_token: 'T' } }],
  ['a form', { form: { a: 'b&c' }, tokenIn: 'body' }, 'POST', { body: { auth_token: 'T', a: 'b&c' } }],
])('sends the login in %s', async (_, call, method, sent) => {
  const { calls } = signedIn({ [`${method} /v1/x`]: { body: {} } });
  await memberRequest({ path: '/v1/x', ...call });
  expect(calls).toEqual([expect.objectContaining(sent)]);
});

it('asks nothing while nobody is signed in', async () => {
  const { calls } = testStore([]);
  await expect(memberRequest({ path: '/v1/x' })).rejects.toBeInstanceOf(NotSignedIn);
  expect(calls).toEqual([]);
});

describe('silence', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each([
    ['gives up a call that only reads', {}, { unclear: false, aborted: true }],
    ['leaves it open whether a change was made', { json: {} }, { unclear: true, aborted: false }],
    [
      'gives up an upload that stands still',
      { json: { image: 'x'.repeat(60_000) } },
      { unclear: true, aborted: true },
    ],
  ])('%s', async (_, call, end) => {
    signedIn();
    let signal: { aborted?: boolean } = {};
    http.defaults.adapter = (config) => {
      signal = config.signal!;
      return new Promise(() => {});
    };
    const failed = memberRequest({ path: '/v1/x', ...call }).catch((error: unknown) => error);
    await jest.advanceTimersByTimeAsync(29_000);
    expect(signal.aborted).toBe(false);
    await jest.advanceTimersByTimeAsync(1000);
    expect({ unclear: isUnclear(await failed), aborted: signal.aborted }).toEqual(end);
  });

  it('gives an upload time as long as it moves', async () => {
    signedIn();
    const shares: number[] = [];
    http.defaults.adapter = async (config) => {
      for (const progress of [0.3, 0.6, 1]) {
        await new Promise((resolve) => setTimeout(resolve, 25_000));
        config.onUploadProgress?.({ progress } as never);
      }
      return { status: 200, data: 'there', headers: {}, config, statusText: '' };
    };
    const reply = memberRequest({ path: '/v1/x', multipart: {}, onProgress: (share) => shares.push(share) });
    await jest.advanceTimersByTimeAsync(75_000);
    expect((await reply).data).toBe('there');
    expect(shares).toEqual([0.3, 0.6, 1]);
  });
});

it.each([
  ['no connection', undefined, true],
  ['a page of the server before it', { status: 502, body: '<html>' }, true],
  ['trouble of its own', { status: 500, body: { result: false, message: 'No', error_code: 6 } }, true],
  [
    'a reason, whatever the status',
    { status: 500, body: { result: false, message: 'No', error_code: 8 } },
    false,
  ],
  ['a refusal without words', { status: 404, body: '' }, false],
  ['a no with a good status', { body: { result: false, message: 'No' } }, false],
  ['a reply that says nothing', { body: {} }, true],
])('after %s, a change is unclear: %s', async (_, reply, unclear) => {
  testStore([], reply ? { 'POST /v1/x': reply } : {});
  const failed = request({ path: '/v1/x', json: {} })
    .then(requireSuccess)
    .catch((error: unknown) => error);
  expect(isUnclear(await failed)).toBe(unclear);
});

it('reads replies: our spelling, row by row, and how many rows were sent', () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(camel({ incomming_relations_count: 1, profile: { user_id: 2 }, _a_b: 3 })).toEqual({
    incommingRelationsCount: 1,
    profile: { user_id: 2 },
    _aB: 3,
  });
  expect(parseReply({ data: { user_id: 1, more: 2 } }, Visitor)).toEqual({ userId: 1 });
  const data = { visitors: [{ user_id: 1 }, { user_id: 'x' }, null, { user_id: 4 }] };
  expect(parseRows({ data }, 'visitors', Visitor)).toEqual({ rows: [{ userId: 1 }, { userId: 4 }], sent: 4 });
  expect(complaints).toHaveBeenCalledTimes(2);
  expect(() => parseRows({ data: {} }, 'visitors', Visitor)).toThrow('list of Visitor');
  complaints.mockRestore();
});
