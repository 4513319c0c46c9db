import { z } from 'zod';

import { camel, record } from '@/api/record';
import { parseReply, parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { CashTransferRequestSchema, LiveInfoAgoraSchema, LiveInfoTransferRequestSchema } from './records';

const path = '/v1/users/transfer_requests';

export const fetchCashTransferRequests = () => memberRequest({ path, quiet: true });
export const createCashTransferRequests = (amount: number) =>
  memberRequest({ path, json: { amount }, quiet: true });
export const fetchLiveInfoRequests = () => memberRequest({ path: '/v1/livecasts/base_info', quiet: true });

const yes = { result: z.literal(true), message: z.string() };

const Total = record('FetchCashTransferSucceeded', () => z.object({ ...yes, totalAmount: z.number() }));

export const parseFetchCashTransfersResponse = (reply: Reply) => ({
  totalAmount: parseReply(reply, Total).totalAmount,
  transferRequests: parseRows(reply, 'user_transfer_requests', CashTransferRequestSchema).rows,
});

const Created = record('CreateCashTransferSucceeded', () => z.object({ ...yes, cash: z.number() }));

export const parseCreateCashTransferResponse = (reply: Reply) => parseReply(reply, Created);

const LiveInfo = record('FetchLiveInfoSucceeded', () =>
  z.object({
    ...yes,
    agora: LiveInfoAgoraSchema.schema(),
    transferRequest: LiveInfoTransferRequestSchema.schema(),
  }),
);

export const parseFetchLiveInfoResponse = (reply: Reply) =>
  parseReply(reply, LiveInfo, ({ transfer_request, ...body }) => ({
    ...body,
    transferRequest: camel(transfer_request),
  }));
