import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { followCalls } from './follows.ts';
import { rankingCalls } from './rankings.ts';

/** Nobody is on air. */
const liveCasts = memberCall('GET', '/v1/livecasts', 'query', () =>
  ok({ result: true, message: '', livecasts: [] }),
);

export const liveCalls = [liveCasts, ...followCalls, ...rankingCalls];
