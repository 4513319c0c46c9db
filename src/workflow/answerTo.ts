import { AxiosError } from 'axios';
import { call, delay, race } from 'typed-redux-saga';

/** After this time without an answer the member may try again. */
const patienceMs = 30_000;

/** The reply to a call that the member waits for. Silence counts as no connection, so nobody waits for ever. */
export function* answerTo<Reply>(send: () => Promise<Reply>): Generator<unknown, Reply> {
  const { reply, limit } = (yield* race({ reply: call(send), limit: delay(patienceMs) })) as {
    reply?: Reply;
    limit?: true;
  };
  if (limit) throw new AxiosError('No answer in time', AxiosError.ETIMEDOUT);
  return reply as Reply;
}
