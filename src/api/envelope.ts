import axios from 'axios';
import { z } from 'zod';

import { EverydayFailure } from '@/workflow/everydayFailure';

import { record, UnexpectedReply, wire, type Wire } from './record';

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

/** Whether a call ended without an answer, or with none that can be read. */
export function isUnanswered(error: unknown): boolean {
  if (error instanceof UnexpectedReply) return true;
  if (!axios.isAxiosError(error)) return false;
  const { status = 599, data } = error.response ?? {};
  return status >= 500 && !parseErrorResponse(data);
}

/**
 * Whether a call that was to change something may have worked although it failed. What the member entered stays, and
 * nothing is sent again before the client has looked at what the service holds.
 */
export const isUnclear = (error: unknown): boolean =>
  isUnanswered(error) && !(axios.isAxiosError(error) && error.config?.method === 'get');
