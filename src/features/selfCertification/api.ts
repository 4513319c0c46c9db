import type { AxiosResponse } from 'axios';

import { parseReply, requireStatus } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { SelfCertificationSchema, type SelfCertificationInformation } from './records';

/** Whoever waits for an answer says so when there is none: documents whose answer got lost may have arrived. */
const call = { path: '/v1/users/self_certification', tokenIn: 'header', quiet: true } as const;

export const getStatus = () => memberRequest(call);

export function parseStatusResponse(reply: AxiosResponse<unknown>): string {
  requireStatus(200, reply);
  return parseReply(reply, SelfCertificationSchema).selfCertifiedStatus;
}

export const postInformation = ({
  name,
  birthday,
  address,
  document_type,
  document_image_front,
  document_image_back = '', // Expected also of documents with a single side.
  document_image_self,
}: SelfCertificationInformation) =>
  memberRequest({
    ...call,
    form: {
      name,
      birthday,
      address,
      document_image_front,
      document_image_back,
      document_image_self,
      document_type,
    },
  });
