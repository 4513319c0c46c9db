import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { CallAllow } from './records';

export const postCallAllow = ({ voiceCallAllow, videoCallAllow }: Partial<CallAllow>) =>
  memberRequest({
    path: '/v1/users/update_call_allow',
    json: { voice_call_allow: voiceCallAllow, video_call_allow: videoCallAllow },
    tokenIn: 'body',
  });

export const parseCallAllowResponse = (reply: Reply) => parseReply(reply, CallAllow);
