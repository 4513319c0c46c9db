import { camel, wire, type Wire } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest, type Fields } from '@/api/request';

import type { InstantDateDraft } from './actions';
import { InstantDateBaseInfo, InstantDateMe, InstantDatePaymentInfo } from './records';

/** An offer as replies and sockets carry it. */
export const instantDateObject = (offer: Wire): Wire => ({
  ...camel(offer),
  profile: { ...camel(offer.profile), blacklistAges: wire(offer.profile).blacklist_ages ?? [] },
});

/** What can't be fetched leaves its place on the board empty, or offers to try again there: no alert besides. */
const read = (path: string, query?: Fields) => memberRequest({ path, query, quiet: true });

export const getInstantDateBaseInfo = (prefectureId?: number) =>
  read('/v2/instant_dates/base_info', { prefecture_id: prefectureId });
export const parseInstantDateBaseInfoResponse = (reply: Reply) => parseReply(reply, InstantDateBaseInfo);

export const getInstantDateMe = () => read('/v1/instant_dates/me');
export const parseInstantDateMe = (reply: Reply) =>
  parseReply(reply, InstantDateMe, ({ instant_date: offer, ...body }) => ({
    ...camel(body),
    instantDate: offer ? instantDateObject(wire(offer)) : null,
  }));

export const getInstantDatePaymentInfo = () => read('/v1/instant_dates/payment_info');
export const parseFetchInstantDatePaymentInfoResponse = (reply: Reply) =>
  parseReply(reply, InstantDatePaymentInfo);

export const postInstantDate = (draft: InstantDateDraft) =>
  memberRequest({
    path: '/v2/instant_dates',
    tokenIn: 'body',
    quiet: true,
    json: {
      date_area_id: draft.dateAreaId,
      date_plan_id: draft.datePlanId,
      date_budget_id: draft.dateBudgetId,
      hide_matched: draft.hideMatched,
      notice_setting_prefecture: true,
      man_count: draft.manCount,
      woman_count: draft.womanCount,
      is_indonesia: draft.isIndonesia,
    },
  });

export const endInstantDate = (instantDateId: number) =>
  memberRequest({ path: `/v1/instant_dates/${instantDateId}/end`, tokenIn: 'body', quiet: true, json: {} });
