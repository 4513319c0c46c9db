import { Gender } from '@/api/gender';
import { camel, parseRecord, wire, type Wire } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';
import type { RoomMessage } from '@/realtime/connection';

import { BaseInfo, CallAllow, Calls, EndOfCall, IncomingCall, Pay, type CallType } from './records';

/** The key comes over a socket: it must not reach another address. */
const pathOf = (version: 'v1' | 'v2', uniqueKey: string, deed: string) =>
  `/${version}/calls/${encodeURIComponent(uniqueKey)}/${deed}`;

const post = (path: string, fields: Record<string, unknown> = {}, quiet = false) =>
  memberRequest({ path, json: fields, tokenIn: 'body', quiet });

export const postCallAllow = ({ voiceCallAllow, videoCallAllow }: Partial<CallAllow>) =>
  post(
    '/v1/users/update_call_allow',
    { voice_call_allow: voiceCallAllow, video_call_allow: videoCallAllow },
    true,
  );

/** Asked for again and again, unseen by the member. */
export const getBaseInfo = () => memberRequest({ path: '/v2/calls/base_info', quiet: true });

export const postCall = (callType: CallType, targetUserId: number) =>
  post('/v2/calls', { call_type: callType, target_user_id: targetUserId });

export const postAnswer = (uniqueKey: string) => post(pathOf('v1', uniqueKey, 'answer'));

/** Whoever ends a call has gone on by then: a failure is no news. */
export const postEnd = (uniqueKey: string) => post(pathOf('v2', uniqueKey, 'end'), {}, true);

/** The call itself tells of a failure. */
export const postPay = (uniqueKey: string) => post(pathOf('v2', uniqueKey, 'pay'), {}, true);

export const getCallableUsers = (page: number) =>
  memberRequest({ path: '/v1/calls/callable_users', query: { page }, quiet: true });

export const parseCallAllowResponse = (reply: Reply) => parseReply(reply, CallAllow);

export const parseBaseInfoResponse = (reply: Reply) =>
  parseReply(reply, BaseInfo, (body) => ({
    agora: { appId: wire(body.agora).appid },
    callerInfo: camel(body.caller_info),
  }));

/** The same for a call that was placed and for one that was answered. */
export const parseCallsResponse = (reply: Reply) =>
  parseReply(reply, Calls, (body) => ({
    callObject: camel(body.call_object),
    callConnection: camel(body.call_connection),
  }));

export const parsePayResponse = (reply: Reply) => parseReply(reply, Pay);

const parseCaller = (profile: Wire) => ({
  ...camel(profile),
  gender: profile.sex_enum === Gender.Man ? Gender.Man : Gender.Woman,
});

export const parseStartCallWebsocket = (message: RoomMessage): IncomingCall | undefined =>
  parseRecord(IncomingCall, { ...camel(message), profile: parseCaller(wire(message.profile)) });

export const parseEndOfCallWebsocket = (message: RoomMessage): EndOfCall | undefined =>
  parseRecord(EndOfCall, camel(message));
