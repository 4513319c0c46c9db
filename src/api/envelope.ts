import axios from 'axios';
import { z } from 'zod';

import { record } from './record';
import { wire } from './profileRecords';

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

/** The refusal behind a failed call; nothing when the service didn't answer or answered something else. */
export const refusalOf = (error: unknown): Failure | undefined =>
  axios.isAxiosError(error) ? parseErrorResponse(error.response?.data) : undefined;
