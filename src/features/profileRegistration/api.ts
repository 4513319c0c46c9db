import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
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

interface Upload extends Member {
  /** As a data address. */
  image: string;
  onProgress: (share: number) => void;
  signal: AbortSignal;
}

export const uploadProfilePictureApi = ({ authToken, country, image, onProgress, signal }: Upload) =>
  request({
    method: 'post',
    path: '/v1/users/me/profile/images/create',
    country,
    query: { auth_token: authToken },
    multipart: { image },
    onUploadProgress: ({ progress = 0 }) => onProgress(progress),
    signal,
  });

export function parseSuccessResponse({ data }: Reply) {
  const { result, message } = wire(data);
  return result === true ? parseRecord(SuccessSchema, { result, message }) : undefined;
}
