import type { TextKey } from './texts.ts';

/** What a call answers: a status and the JSON body that goes with it. */
export interface Reply {
  status: number;
  body: unknown;
}

/** The kinds of refusal that the service tells apart by `error_code`. */
export const errorCode = {
  unauthenticated: 1,
  lackRequestParam: 2,
  invalid: 3,
  dbTransaction: 4,
  notFound: 5,
  serverError: 6,
  denied: 7,
  lackPoint: 8,
  forcedWithdrawal: 9,
  containDirtyWord: 10,
  requestMoneyMessage: 11,
  unknown: 99,
} as const;

/** The envelope of every refusal. */
interface FailureEnvelope {
  result: false;
  message: string;
  error_code: number;
}

/** The least that most writing calls answer. */
export interface Done {
  result: true;
  message: string;
}

export const ok = <Body extends object>(body: Body): Reply => ({ status: 200, body });
export const created = <Body extends object>(body: Body): Reply => ({ status: 201, body });
export const done = (message = ''): Reply => ok<Done>({ result: true, message });

export const failure = (status: number, message: string, code: number): Reply => ({
  status,
  body: { result: false, message, error_code: code } satisfies FailureEnvelope,
});

/** Thrown by a call that refuses; the member reads the text in the envelope, in their language. */
export class Refusal extends Error {
  readonly key: TextKey;
  readonly code: number;
  readonly status: number;

  constructor(key: TextKey, code: number = errorCode.invalid, status = 422) {
    super(key);
    this.key = key;
    this.code = code;
    this.status = status;
  }
}
