/** How a reply becomes what the client works with. Whatever is no proper one ends as the call's failure. */
import type { AxiosResponse } from 'axios';

import { Refused } from './envelope';
import {
  camel,
  requireRecord,
  requireRows,
  UnexpectedReply,
  wire,
  type RecordShape,
  type Wire,
} from './record';

export type Reply = Pick<AxiosResponse<unknown>, 'data'>;

/** For the few calls that count as done only with this status. */
export function requireStatus(status: number, reply: AxiosResponse<unknown>): true {
  if (reply.status !== status) throw new UnexpectedReply(`reply with status ${status}`);
  return true;
}

type Read = (fields: Wire) => unknown;

/** The reply's fields. A "no" of the service is a failure, and so is a reply that has none. */
export function bodyOf({ data }: Reply): Wire {
  if (typeof data !== 'object' || data === null) throw new UnexpectedReply('record');
  const body = wire(data);
  if (body.result === false) throw new Refused(body);
  return body;
}

/** The reply as the record it should be. `read` makes it from the body where more than the spelling changes. */
export const parseReply = <T>(reply: Reply, shape: RecordShape<T>, read: Read = camel): T =>
  requireRecord(shape, read(bodyOf(reply)));

/** The rows that stand in the reply's `field`, each checked by itself, and how many were sent. */
export const parseRows = <T>(reply: Reply, field: string, shape: RecordShape<T>, read?: Read) =>
  requireRows(shape, bodyOf(reply)[field], read);

/** For calls whose reply says no more than that it was done. */
export function requireSuccess(reply: Reply): true {
  if (bodyOf(reply).result !== true) throw new UnexpectedReply('success');
  return true;
}

/** For calls whose reply needn't say anything: only a clear "no" is one. */
export const requireNoRefusal = ({ data }: Reply): void => void (data && bodyOf({ data }));
