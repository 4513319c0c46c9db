import { randomBytes } from 'node:crypto';

export type CallType = 'voice' | 'video';

/** A voice or video call from its announcement to its end. */
export interface Call {
  id: number;
  /** Its channel, and the room in which its end is told. */
  key: string;
  type: CallType;
  from: number;
  to: number;
  at: string;
  /** What lets each of the two into the channel. */
  tokens: ReadonlyMap<number, string>;
  isAnswered: boolean;
  /** When the two heard each other, by `performance.now()`. */
  metAt?: number;
  /** Coins that were paid for it. */
  coins: number;
  /** The one of the two whom the service plays, once that member has come in. */
  played?: number;
}

const secret = () => randomBytes(12).toString('hex');

/** The calls that go on now, and the rules for all. */
export class Calls {
  /** Seconds until the first payment, and between payments. */
  times = { preparation: 10, interval: 60 };
  /** Milliseconds for which it rings, and for which the other waits after an answer. */
  patience = { ringing: 30_000, answered: 15_000 };
  readonly coins: Record<CallType, number> = { voice: 100, video: 200 };
  readonly #running = new Map<string, Call>();
  #nextId = 1;

  add(from: number, to: number, type: CallType): Call {
    const call: Call = {
      id: this.#nextId++,
      key: `call-${secret()}`,
      type,
      from,
      to,
      at: new Date().toISOString(),
      tokens: new Map([from, to].map((id) => [id, secret()])),
      isAnswered: false,
      coins: 0,
    };
    this.#running.set(call.key, call);
    return call;
  }

  get(key: string): Call | undefined {
    return this.#running.get(key);
  }

  /** The call in which a member is, from whichever side. */
  of(id: number): Call | undefined {
    return [...this.#running.values()].find(({ from, to }) => from === id || to === id);
  }

  /** False when it was over already. */
  remove({ key }: Call): boolean {
    return this.#running.delete(key);
  }
}
