import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { memberRequest, request } from '@/api/request';
import type { Country } from '@/api/servers';

import { BodyShapesSchema, ProfileStepSuccessSchema, SuccessSchema } from './records';

type Reply = Pick<AxiosResponse<unknown>, 'data'>;

interface Member {
  authToken: string;
  country: Country;
}

const stepPath = '/v1/users/initialize_profile_step';

export const fetchInitializeProfileStepApi = ({ authToken, country }: Member) =>
  request({ path: stepPath, country, query: { auth_token: authToken } });

export const updateInitializeProfileStepApi = ({ authToken, country, step }: Member & { step: number }) =>
  request({ method: 'post', path: stepPath, country, json: { auth_token: authToken, step } });

export function parseInitializeProfileStep({ data }: Reply) {
  const body = wire(data);
  if (body.result !== true) return undefined;
  return parseRecord(ProfileStepSuccessSchema, {
    result: body.result,
    message: body.message,
    payload: {
      profileInitialized: body.profile_initialized,
      initializeProfileStepForApp: body.initialize_profile_step_for_app,
      initializeProfileStepForWeb: body.initialize_profile_step_for_web,
    },
  });
}

export const fetchBodyShapeMasterSagaApi = ({ authToken, country }: Member) =>
  request({ path: '/v2/profile_masters/figure', country, query: { auth_token: authToken } });

export const parseBodyShapes = ({ status, data }: AxiosResponse<unknown>) =>
  status === 200 ? parseRecord(BodyShapesSchema, data)?.contents : undefined;

/** `image` is a data address. */
export const uploadProfilePictureApi = (image: string, onProgress: (share: number) => void) =>
  memberRequest({ path: '/v1/users/me/profile/images/create', multipart: { image }, onProgress });

export function parseSuccessResponse({ data }: Reply) {
  const { result, message } = wire(data);
  return result === true ? parseRecord(SuccessSchema, { result, message }) : undefined;
}
