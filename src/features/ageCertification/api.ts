import type { AxiosResponse } from 'axios';

import { parseReply, requireStatus } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { AgeCertificationSchema } from './records';

/** Whoever waits for an answer says so when there is none: documents whose answer got lost may have arrived. */
const call = { path: '/v1/users/age_certification', tokenIn: 'header', quiet: true } as const;

export const getStatus = () => memberRequest(call);

export function parseResponse(reply: AxiosResponse<unknown>): string {
  requireStatus(200, reply);
  return parseReply(reply, AgeCertificationSchema).ageCertifiedStatus;
}

export const postDocument = (image: string, type: number) =>
  memberRequest({ ...call, form: { document_image: image, document_type: type } });
