import { camel, parseRecord, wire } from '@/api/record';
import { parseReply, parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';
import type { RoomMessage } from '@/realtime/useRoom';

import { instantDateObject } from '../instantDates/api';
import { InstantDate } from '../instantDates/records';

import type { InstantDateAnswer } from './actions';
import { AssociationUserIds, InstantDateSetting } from './records';

export const getInstantDateSetting = () => memberRequest({ path: '/v1/instant_dates/setting', quiet: true });
export const parseInstantDateSettingResponse = (reply: Reply) =>
  parseReply(reply, InstantDateSetting, (body) => {
    const setting = wire(body.instant_date_setting);
    return { ...camel(setting), prefectureId: wire(setting.prefecture).id };
  });

export const patchInstantDateSetting = ({
  enabled,
  hideMatched,
  prefectureId,
}: Partial<InstantDateSetting>) =>
  memberRequest({
    method: 'patch',
    path: '/v1/instant_dates/setting',
    json: { enabled, hide_matched: hideMatched, prefecture_id: prefectureId },
    tokenIn: 'body',
  });

export const getAssociationUserIds = () =>
  memberRequest({ path: '/v1/users/association_user_ids', quiet: true });
export const parseAssociationUserIdsResponse = (reply: Reply) => parseReply(reply, AssociationUserIds);

export const getInstantDates = () => memberRequest({ path: '/v1/instant_dates', quiet: true });
export const parseInstantDatesResponse = (reply: Reply) =>
  parseRows(reply, 'instant_dates', InstantDate, instantDateObject).rows;

/** What the service says into the room of new offers; nothing when it is about something else. */
export const parseInstantDate = ({ instant_date: offer }: RoomMessage) =>
  offer ? parseRecord(InstantDate, instantDateObject(wire(offer))) : undefined;

export const postInstantDateMessage = ({ id, message, image }: InstantDateAnswer) =>
  memberRequest({
    path: `/v1/instant_dates/${id}/message`,
    tokenIn: 'body',
    quiet: true,
    json: { message, image },
  });

export const postInstantDateSkip = (id: number) =>
  memberRequest({ path: `/v1/instant_dates/${id}/skip`, tokenIn: 'body', quiet: true, json: {} });
