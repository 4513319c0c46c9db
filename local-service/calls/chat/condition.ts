/*
 * Shows and changes how a member pays for single messages, as kept in `me.sendingCondition`. A
 * member without a condition gets that empty value back as it is.
 */
import { memberCall } from '../../core/call.ts';
import { done, ok } from '../../core/reply.ts';

const path = '/v1/users/sending_message_condition';

/** Whether and how a man without a plan pays for each message. */
const readCondition = memberCall('GET', path, 'query', ({ me }) =>
  ok({
    result: true,
    message: '',
    user_sending_message_condition: me.sendingCondition && {
      id: me.id,
      user_id: me.id,
      point: me.sendingCondition.points,
      ask_every_time: me.sendingCondition.asksEveryTime,
      enabled: true,
    },
  }),
);

const changeCondition = memberCall('PATCH', path, 'body', ({ me, body }) => {
  // Without a condition nothing is changed or created, and the answer is still a success.
  if (me.sendingCondition) me.sendingCondition.asksEveryTime = body.flag('ask_every_time');
  return done();
});

export const conditionCalls = [readCondition, changeCondition];
