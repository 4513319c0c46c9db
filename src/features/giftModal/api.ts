import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { GiftType } from './giftType';
import { GeneralGift } from './records';

export const fetchGifts = (giftType: GiftType) =>
  memberRequest({ path: '/v1/others/get_gifts', query: { gift_type: giftType } });

export const parseFetchGiftsResponse = (reply: Reply) => parseRows(reply, 'contents', GeneralGift).rows;
