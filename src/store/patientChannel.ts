import type { Action } from 'redux';
import { stdChannel } from 'redux-saga';

/**
 * What workflows hear actions from. Those dispatched before `release` wait for it and then come in the
 * same order, so that workflows may start late and miss nothing.
 */
export function patientChannel() {
  const channel = stdChannel<Action>();
  const { put } = channel;
  let waiting: Action[] | undefined = [];
  channel.put = (action) => void (waiting ? waiting.push(action) : put(action));

  function release(): void {
    const missed = waiting ?? [];
    waiting = undefined;
    missed.forEach(put);
  }
  return { channel, release };
}
