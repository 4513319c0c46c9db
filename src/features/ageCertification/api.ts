import type { AxiosResponse } from 'axios';

import { parseReply, requireStatus } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { AgeCertificationSchema } from './records';

const call = { path: '/v1/users/age_certification', tokenIn: 'header' } as const;

/** Screens that wait for the answer say themselves when there is none. */
export const getStatus = () => memberRequest({ ...call, quiet: true });

export function parseResponse(reply: AxiosResponse<unknown>): string {
  requireStatus(200, reply);
  return parseReply(reply, AgeCertificationSchema).ageCertifiedStatus;
}

export const postDocument = (image: string, type: number) =>
  memberRequest({ ...call, form: { document_image: image, document_type: type } });
