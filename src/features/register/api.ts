import type { Gender } from '@/api/gender';
import { camel, requireRows } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { request, type Fields } from '@/api/request';
import { PersonalInfoSchema, type PersonalInfo } from '@/features/login/records';
import { attribution } from '@/platform/attribution/attribution';
import { device } from '@/platform/device/device';

import type { PlatformType, ResendType } from './actions';
import {
  BeforeCreateInfo,
  CreateUserValidationSchema,
  GetRegistrationValidationSchema,
  PrefectureSchema,
  PrefectureValidationSchema,
  VerifyValidationSchema,
  type Registration,
} from './records';

const createUser = (form: Fields) => request({ path: '/v4/users/create/', form });

export async function createUserFirstStep(gender: Gender | null, deviceToken?: string) {
  const [uniqueId, { idfa }, attributionId] = await Promise.all([
    device.uniqueId(),
    device.advertisingIds(),
    attribution.attributionId(),
  ]);
  const adjustId = attributionId || undefined;
  const ids =
    device.platformType === 'ios'
      ? { device_token: deviceToken, idfv: uniqueId, idfa: idfa || undefined }
      : { device_token_android: deviceToken, android_id: uniqueId, adid: adjustId };
  return createUser({ sex: gender, ...ids, adjust_id: adjustId });
}

export const createUserStep1 = (
  createToken: string | null,
  birthday: string,
  nickname: string,
  addressId: number | undefined,
) => createUser({ user_create_token: createToken, birthday, name: nickname, prof_address_id: addressId });

export async function createUserStep3(
  createToken: string | null,
  phone: string,
  password: string | null,
  ituCode: string | undefined,
  email: string | null,
) {
  return createUser({
    user_create_token: createToken,
    unconfirmed_mobile_phone: phone,
    password,
    itu_code: ituCode,
    email,
    tracker_token: await attribution.trackerToken(),
  });
}

export const parseCreateUserResponse = (reply: Reply) =>
  parseReply(reply, CreateUserValidationSchema, (body) => ({
    ...camel(body),
    addressId: body.prof_address_id,
    unconfirmedMobile: body.unconfirmed_mobile_phone,
  }));

export const getAllPrefectures = () => request({ path: '/v1/profile_masters/prefecture/', quiet: true });

export const parsePrefecturesResponse = (reply: Reply) =>
  parseReply(reply, PrefectureValidationSchema, (body) => ({
    ...body,
    contents: requireRows(PrefectureSchema, body.contents).rows,
  }));

/** That of the registration under way, which nobody is signed in to yet, or the member's. */
type AuthToken = string | null | undefined;

export const postVersionInfo = (authToken: AuthToken) =>
  request({ path: '/v1/users/post_version_info/', form: { auth_token: authToken }, quiet: true });

export const verifySMSCode = (authToken: AuthToken, code: string | null, quiet = false) =>
  request({
    path: '/v1/users/verify_sms_code/',
    form: { auth_token: authToken, sms_verification_code: code },
    quiet,
  });

export const resendCode = (
  authToken: AuthToken,
  phone: string,
  email: string | null,
  requestType: ResendType,
) =>
  request({
    path: `/v1/users/resend_${requestType}/`,
    form: { auth_token: authToken, unconfirmed_mobile_phone: phone, email },
  });

export const parseVerifyResponse = (reply: Reply) => parseReply(reply, VerifyValidationSchema);

export const getRegistration = (authToken: AuthToken, quiet = false) =>
  request({ path: '/v1/users/get_registration', query: { auth_token: authToken }, quiet });

export const parseGetRegistrationResponse = (reply: Reply) =>
  parseReply(reply, GetRegistrationValidationSchema);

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

export const postBeforeCreate = ({
  deviceToken,
  later,
  ...entry
}: DeviceEntry & { deviceToken: string | undefined; later: boolean }) =>
  request({
    path: '/v1/before_create',
    query: { ...deviceQuery(entry), device_token: deviceToken || undefined, later },
    json: {},
  });

export const getBeforeCreate = (entry: DeviceEntry) =>
  request({ path: '/v1/before_create', query: deviceQuery(entry) });

export const deleteBeforeCreate = (entry: DeviceEntry) =>
  request({ path: '/v1/before_create/delete', query: deviceQuery(entry), json: {} });

export const parseBeforeCreateResponse = (reply: Reply) =>
  parseReply(reply, BeforeCreateInfo, ({ result, message, content }) => ({
    ...camel(content),
    result,
    message,
  }));
