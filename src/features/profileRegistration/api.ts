import type { AxiosResponse } from 'axios';

import { camel } from '@/api/record';
import { parseReply, requireStatus, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { BodyShapesSchema, ProfileStepSuccessSchema, SuccessSchema } from './records';

const stepPath = '/v1/users/initialize_profile_step';

export const fetchInitializeProfileStepApi = () => memberRequest({ path: stepPath });

export const updateInitializeProfileStepApi = (step: number) =>
  memberRequest({ path: stepPath, json: { step }, tokenIn: 'body' });

export const parseInitializeProfileStep = (reply: Reply) =>
  parseReply(reply, ProfileStepSuccessSchema, (body) => ({ ...body, payload: camel(body) }));

export const fetchBodyShapeMasterSagaApi = () =>
  memberRequest({ path: '/v2/profile_masters/figure', quiet: true });

export function parseBodyShapes(reply: AxiosResponse<unknown>) {
  requireStatus(200, reply);
  return parseReply(reply, BodyShapesSchema).contents;
}

/** `image` is a data address; without a place in the profile it is added. */
export const uploadProfilePictureApi = (image: string, onProgress: (share: number) => void, place?: number) =>
  memberRequest({
    path: `/v1/users/me/profile/images/${place === undefined ? 'create' : 'update'}`,
    multipart: { image, target_sort_order: place },
    onProgress,
  });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, SuccessSchema);
