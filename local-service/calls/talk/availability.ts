/*
 * Reads and sets the member's own canDateToday under one path, told apart by the method; the GET
 * takes its token from the query, the POST from the body.
 */
import { memberCall } from '../../core/call.ts';
import { done, ok } from '../../core/reply.ts';

const path = '/v1/users/can_date_today';

const readAvailability = memberCall('GET', path, 'query', ({ me }) =>
  ok({ result: true, message: '', status: me.canDateToday }),
);

const changeAvailability = memberCall('POST', path, 'body', ({ me, body }) => {
  me.canDateToday = body.flag('status');
  return done();
});

export const availabilityCalls = [readAvailability, changeAvailability];
