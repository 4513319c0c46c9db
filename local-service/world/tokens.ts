import { createHmac, timingSafeEqual } from 'node:crypto';

/**
 * Login tokens say by themselves whom they belong to, so that a browser stays signed in over a restart
 * of the service. The key guards nothing: the service runs on a developer's machine with made-up members.
 */
const key = 'local service';
let last = 0;

const seal = (text: string) => createHmac('sha256', key).update(text).digest('hex').slice(0, 32);

export function issueToken(memberId: number): string {
  last = Math.max(Date.now(), last + 1);
  const text = `${memberId.toString(36)}-${last.toString(36)}`;
  return `${text}-${seal(text)}`;
}

export function readToken(token: string): { memberId: number; issuedAt: number } | undefined {
  const match = /^([0-9a-z]+)-([0-9a-z]+)-([0-9a-f]{32})$/.exec(token);
  if (!match) return undefined;
  const [, id = '', at = '', mark = ''] = match;
  if (!timingSafeEqual(Buffer.from(mark), Buffer.from(seal(`${id}-${at}`)))) return undefined;
  return { memberId: parseInt(id, 36), issuedAt: parseInt(at, 36) };
}
