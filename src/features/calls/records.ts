/** Keys of calls open their rooms and channels to whoever knows them: never log them. */
import { z } from 'zod';

import { Gender } from '@/api/gender';
import { record } from '@/api/record';

const callTypes = ['voice', 'video'] as const;
export type CallType = (typeof callTypes)[number];

export const CallAllow = record('CallAllow', () =>
  z.object({ voiceCallAllow: z.boolean(), videoCallAllow: z.boolean() }),
);
/** Which calls the member takes. */
export type CallAllow = z.infer<ReturnType<typeof CallAllow.schema>>;

export const BaseInfo = record('CallBaseInfo', () =>
  z.object({
    agora: z.object({ appId: z.string() }),
    /** Times in seconds, prices in coins for each interval. */
    callerInfo: z.object({
      preparationTime: z.number().min(0),
      chargeIntervalTime: z.number().positive(),
      voiceCallCoin: z.number(),
      videoCallCoin: z.number(),
    }),
  }),
);
/** What calls cost, and when. */
export type BaseInfo = z.infer<ReturnType<typeof BaseInfo.schema>>;

export const Calls = record('Call', () =>
  z.object({
    callObject: z.object({
      id: z.number(),
      callType: z.enum(callTypes),
      /** Who calls. */
      userId: z.number(),
      /** Who is called. */
      targetUserId: z.number(),
      uniqueKey: z.string().min(1),
      startAt: z.string(),
      endAt: z.string(),
      oppositeUserName: z.string(),
      /** Empty for a member without a picture. */
      oppositeUserProfileImage: z.string(),
    }),
    callConnection: z.object({
      id: z.number(),
      role: z.enum(['publisher', 'subscriber']),
      appId: z.string(),
      token: z.string(),
    }),
  }),
);
/** A call that this member has placed, as "publisher", or answered. */
export type Calls = z.infer<ReturnType<typeof Calls.schema>>;
export type CallObject = Calls['callObject'];

export const Pay = record('CallPayment', () =>
  z.object({
    /** The rest doesn't pay the next interval. */
    nextToEnd: z.boolean(),
    purchasable: z.boolean(),
    currentChargeCoin: z.number(),
    totalChargeCoin: z.number(),
  }),
);
export type Pay = z.infer<ReturnType<typeof Pay.schema>>;

export const IncomingCall = record('IncomingCall', () =>
  z.object({
    room: z.string(),
    callType: z.enum(callTypes),
    uniqueKey: z.string().min(1),
    profile: z.object({
      userId: z.number(),
      name: z.string(),
      gender: z.enum(Gender),
      age: z.number(),
      profAddress: z.string().nullable(),
      height: z.number().nullable(),
      profJob: z.string().nullable(),
      online: z.boolean(),
      profileImage: z.string().nullable(),
    }),
    /** It can be answered. */
    enabled: z.boolean(),
  }),
);
/** Somebody calls, or has given up. */
export type IncomingCall = z.infer<ReturnType<typeof IncomingCall.schema>>;

export const EndOfCall = record('EndOfCall', () =>
  z.object({
    /** The key of the call. */
    room: z.string(),
    type: z.literal('end_of_call'),
    /** In seconds; 0 when the two never met. */
    callTime: z.number(),
    totalCallerChargeCoin: z.number(),
  }),
);
/**
 * Why a call ended on this side, unless one of the two ended it once they had met. "refused": the service takes no payment
 * for it any more.
 */
export type EndOfCallReason = 'terminate_from_myself' | 'unpaid' | 'refused' | 'lost' | 'failed';

/** The service's last word on a call. */
export type EndOfCall = z.infer<ReturnType<typeof EndOfCall.schema>>;
