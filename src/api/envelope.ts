import axios from 'axios';
import { z } from 'zod';

import { EverydayFailure } from '@/workflow/everydayFailure';

import { record, UnexpectedReply, wire, type Wire } from './record';
import { ErrorCode } from './servers';

/** The service's refusal, as its reply tells it. */
export const FailureSchema = record('Failure', () =>
  z.object({ result: z.literal(false), message: z.string(), errorCode: z.number() }),
);
export type Failure = z.infer<ReturnType<typeof FailureSchema.schema>>;

/** The refusal that a reply body holds, or nothing when it holds none. */
export function parseErrorResponse(body: unknown): Failure | undefined {
  const { result, message, error_code } = wire(body);
  const checked = FailureSchema.schema().safeParse({ result, message, errorCode: error_code });
  return checked.success ? checked.data : undefined;
}

/** The service said no, though with a status of success. */
export class Refused extends EverydayFailure {
  constructor(readonly body: Wire) {
    super('The service refused');
  }
}

/** The refusal behind a failed call; nothing when the service didn't answer or answered something else. */
export function refusalOf(error: unknown): Failure | undefined {
  if (error instanceof Refused) return parseErrorResponse(error.body);
  return axios.isAxiosError(error) ? parseErrorResponse(error.response?.data) : undefined;
}

/** With these, the service speaks of what it was asked for; with any other one, of itself. */
const reasons: readonly (number | undefined)[] = [
  ErrorCode.Unauthenticated,
  ErrorCode.LackRequestParam,
  ErrorCode.Invalid,
  ErrorCode.Error404,
  ErrorCode.Denied,
  ErrorCode.LackPoint,
  ErrorCode.ForcedWithdrawal,
  ErrorCode.ContainDirtyWord,
  ErrorCode.RequestMoneyMessage,
];

/**
 * Whether a call ended without an answer that says what became of it. A service in trouble may have done what it was asked
 * for, also where its reply looks like a refusal, unless that names a reason.
 */
export function isUnanswered(error: unknown): boolean {
  if (error instanceof UnexpectedReply) return true;
  if (!axios.isAxiosError(error) || (error.response?.status ?? 599) < 500) return false;
  return !reasons.includes(refusalOf(error)?.errorCode);
}

/** With these statuses, too, the service hasn't looked into what it was asked: it waited too long, or had too many calls. */
const notNow: readonly number[] = [408, 429];

/** Whether the same question may bring an answer later. */
export const mayAnswerLater = (error: unknown): boolean =>
  isUnanswered(error) || (axios.isAxiosError(error) && notNow.includes(error.response?.status ?? 0));

/** Whether the service looked into what it was asked and said no, in whatever form: to ask again would bring the same. */
export const isFinal = (error: unknown): boolean =>
  error instanceof Refused || (axios.isAxiosError(error) && !mayAnswerLater(error));

/** The service said no in its own words. */
export const isRefusal = (error: unknown): boolean => refusalOf(error) !== undefined && isFinal(error);

/**
 * Whether a call that was to change something may have worked although it failed. What the member entered stays, and
 * nothing is sent again before the client has looked at what the service holds.
 */
export const isUnclear = (error: unknown): boolean =>
  isUnanswered(error) && !(axios.isAxiosError(error) && error.config?.method === 'get');
