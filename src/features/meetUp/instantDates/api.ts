import { camel, wire } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { InstantDateBaseInfo, InstantDateSetting } from './records';

export const getInstantDateBaseInfo = (prefectureId?: number) =>
  memberRequest({ path: '/v2/instant_dates/base_info', query: { prefecture_id: prefectureId } });

export const parseInstantDateBaseInfoResponse = (reply: Reply) => parseReply(reply, InstantDateBaseInfo);

export const getInstantDateSetting = () => memberRequest({ path: '/v1/instant_dates/setting' });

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
