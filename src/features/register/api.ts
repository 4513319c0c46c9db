import type { AxiosResponse } from 'axios';

import type { Gender } from '@/api/gender';
import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';
import { countersOf } from '@/features/login/api';
import { PersonalInfoSchema, type PersonalInfo } from '@/features/login/records';
import { attribution } from '@/platform/attribution/attribution';
import { device } from '@/platform/device/device';

import type { PlatformType, ResendType } from './actions';
import {
  BeforeCreateInfo,
  CreateUserValidationSchema,
  GetRegistrationValidationSchema,
  PrefectureValidationSchema,
  VerifyValidationSchema,
  type Registration,
} from './records';

type Reply = Pick<AxiosResponse<unknown>, 'data'>;

const createUser = (form: Record<string, string | number | null | undefined>, country: Country) =>
  request({ method: 'post', path: '/v4/users/create/', country, form });

export async function createUserFirstStep(country: Country, gender: Gender | null, deviceToken?: string) {
  const [uniqueId, { idfa }, adjustId] = await Promise.all([
    device.uniqueId(),
    device.advertisingIds(),
    attribution.attributionId(),
  ]);
  const ids =
    device.platformType === 'ios'
      ? { device_token: deviceToken, idfv: uniqueId, idfa }
      : { device_token_android: deviceToken, android_id: uniqueId, adid: adjustId };
  return createUser({ sex: gender, ...ids, adjust_id: adjustId }, country);
}

export const createUserStep1 = (
  createToken: string | null,
  birthday: string,
  country: Country,
  nickname: string,
  addressId: number | undefined,
) =>
  createUser(
    { user_create_token: createToken, birthday, name: nickname, prof_address_id: addressId },
    country,
  );

export async function createUserStep3(
  createToken: string | null,
  phone: string,
  password: string | null,
  country: Country,
  ituCode: string | undefined,
  email: string | null,
) {
  const form = {
    user_create_token: createToken,
    unconfirmed_mobile_phone: phone,
    password,
    itu_code: ituCode,
    email,
    tracker_token: await attribution.trackerToken(),
  };
  return createUser(form, country);
}

export function parseCreateUserResponse({ data }: Reply) {
  const body = wire(data);
  return parseRecord(CreateUserValidationSchema, {
    result: body.result,
    message: body.message,
    userId: body.user_id,
    email: body.email,
    name: body.name,
    sex: body.sex,
    birthday: body.birthday,
    addressId: body.prof_address_id,
    ituCode: body.itu_code,
    unconfirmedMobile: body.unconfirmed_mobile_phone,
    userCreateToken: body.user_create_token,
    step: body.step,
    authToken: body.auth_token,
  });
}

export const getAllPrefectures = (country: Country) =>
  request({ path: '/v1/profile_masters/prefecture/', country });

export function parsePrefecturesResponse({ data }: Reply) {
  const { result, message, contents } = wire(data);
  if (!Array.isArray(contents)) return undefined;
  return parseRecord(PrefectureValidationSchema, {
    result,
    message,
    contents: contents.map((item: unknown) => {
      const { id, name, enabled, sort_order, non_selected } = wire(item);
      return { id, name, enabled, sortOrder: sort_order, nonSelected: non_selected };
    }),
  });
}

export const postVersionInfo = (authToken: string, country: Country) =>
  request({
    method: 'post',
    path: '/v1/users/post_version_info/',
    country,
    form: { auth_token: authToken },
    quiet: true,
  });

export const verifySMSCode = (authToken: string | null, code: string | null, country: Country) =>
  request({
    method: 'post',
    path: '/v1/users/verify_sms_code/',
    country,
    form: { auth_token: authToken, sms_verification_code: code },
  });

export const resendCode = (
  authToken: string | null,
  phone: string,
  email: string | null,
  requestType: ResendType,
  country: Country,
) =>
  request({
    method: 'post',
    path: `/v1/users/resend_${requestType}/`,
    country,
    form: { auth_token: authToken, unconfirmed_mobile_phone: phone, email },
  });

export function parseVerifyResponse({ data }: Reply) {
  const { result, message } = wire(data);
  return parseRecord(VerifyValidationSchema, { result, message });
}

export const getRegistration = (authToken: string | null, country: Country) =>
  request({ path: '/v1/users/get_registration', country, query: { auth_token: authToken } });

export function parseGetRegistrationResponse({ data }: Reply) {
  const body = wire(data);
  return parseRecord(GetRegistrationValidationSchema, {
    result: body.result,
    message: body.message,
    userId: body.user_id,
    email: body.email,
    confirmed: body.confirmed,
    unconfirmedEmail: body.unconfirmed_email,
    name: body.name,
    ituCode: body.itu_code,
    mobilePhone: body.mobile_phone,
    smsConfirmed: body.sms_confirmed,
    unconfirmedMobilePhone: body.unconfirmed_mobile_phone,
    authToken: body.auth_token,
    ...countersOf(body),
    uniqueKey: body.unique_key,
  });
}

/** The new member as a login describes one: these fields and no others, the token least of all. */
export const personalInfoOf = (registration: Registration, id: number): PersonalInfo =>
  PersonalInfoSchema.schema().parse({
    ...registration,
    id,
    name: registration.name ?? '',
    ituCode: registration.ituCode ?? '',
    pear: false,
    uniqueKey: registration.uniqueKey ?? '',
  });

interface DeviceEntry {
  deviceId: string;
  platformType: PlatformType;
}

const deviceQuery = ({ deviceId, platformType }: DeviceEntry) => ({
  device_id: deviceId,
  platform_type: platformType,
});

export const postBeforeCreate = (
  entry: DeviceEntry & { deviceToken: string | undefined; later: boolean },
  country: Country,
) =>
  request({
    method: 'post',
    path: '/v1/before_create',
    country,
    query: {
      ...deviceQuery(entry),
      ...(entry.deviceToken ? { device_token: entry.deviceToken } : {}),
      later: entry.later,
    },
    json: {},
  });

export const getBeforeCreate = (entry: DeviceEntry, country: Country) =>
  request({ path: '/v1/before_create', country, query: deviceQuery(entry) });

export const deleteBeforeCreate = (entry: DeviceEntry, country: Country) =>
  request({
    method: 'post',
    path: '/v1/before_create/delete',
    country,
    query: deviceQuery(entry),
    json: {},
  });

export function parseBeforeCreateResponse({ data }: Reply) {
  const { result, message, content } = wire(data);
  const entry = wire(content);
  return parseRecord(BeforeCreateInfo, {
    result,
    message,
    deviceId: entry.device_id,
    platformType: entry.platform_type,
    deviceToken: entry.device_token,
    later: entry.later,
  });
}
