import { call, race, take } from 'typed-redux-saga';

type Answer<R> = Promise<R> | Generator<unknown, R>;

/**
 * What the service holds, for whoever may change it meanwhile: a reply on its way may not know of a change that comes
 * first, so the question is asked anew.
 */
export function* upToDate<R>(
  changes: string | readonly string[],
  ask: () => Answer<R>,
): Generator<unknown, R> {
  while (true) {
    const { answer } = (yield* race({
      answer: call(function* () {
        return { reply: yield* call(ask as () => Promise<R>) };
      }),
      changed: take([changes].flat()),
    })) as { answer?: { reply: R } };
    if (answer) return answer.reply;
  }
}
