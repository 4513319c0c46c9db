/*
 * Asks the service for the running boosts and the prices, buys a boost, and reports that the end
 * of one was shown. The parsers turn the replies into records, renaming the fields of a status on
 * the way.
 */
import { requireRows } from '@/api/record';
import { bodyOf, parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { BoostInfoSuccess, BoostSuccessRecord, ImpressionBoostStatusRecord } from './records';
import { SuperBoostType } from './superBoostType';

export const getBoostStatus = () => memberRequest({ path: '/v2/users/boosts/status', quiet: true });
export const getBoostInfo = () => memberRequest({ path: '/v1/users/boosts/info' });
/**
 * A normal boost is a purchase that names no type: its query lacks super_boost_type, while a hyper
 * one sends hyper.
 */
export const postBoost = (kind: SuperBoostType) =>
  memberRequest({
    path: '/v2/users/boosts',
    json: {},
    quiet: true,
    query: { super_boost_type: kind === SuperBoostType.NormalBoost ? undefined : kind },
  });
export const postDisplayedFinishModal = () =>
  memberRequest({ path: '/v1/users/boosts/update_displayed_finish_modal', json: {}, quiet: true });

/**
 * A reply without user_impression_boosts counts as no boosts and gives an empty list.
 */
export const parseImpressionBoostStatusListResponse = (reply: Reply): ImpressionBoostStatusRecord[] =>
  requireRows(
    ImpressionBoostStatusRecord,
    bodyOf(reply).user_impression_boosts ?? [],
    ({ start_at, end_at, relation_count }) => ({
      startAt: new Date(String(start_at)),
      endAt: new Date(String(end_at)),
      likeCount: relation_count,
    }),
  ).rows;

export const parseBoostSuccessResponse = (reply: Reply) => parseReply(reply, BoostSuccessRecord);
export const parseBoostInfoSuccessResponse = (reply: Reply) =>
  parseReply(reply, BoostInfoSuccess, (body) => body);
