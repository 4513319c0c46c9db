import { wire, type Wire } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { PickedUpDataRecord } from './records';

export const postPickedUpData = (userId: number) =>
  memberRequest({ path: '/v3/users/scouters', multipart: { target_user_id: userId }, quiet: true });

const userType = (profileType: Wire) => ({
  type: profileType.user_type,
  color: profileType.user_color,
  registrationDate: profileType.user_created_at,
});

const violationInfo = (category: Wire) => ({
  name: category.name,
  violationInfoDetail: category.user_violation_info_detail,
});

export const parsePickedUpDataResponse = (reply: Reply) =>
  parseReply(reply, PickedUpDataRecord, (body) => ({
    userType: body.profile_type ? userType(wire(body.profile_type)) : null,
    loginCountPerHour: body.login_counts_per_hour,
    periodFromRegistrationDate: body.period_from_registration_date,
    periodFromAgeConfirmedDate: body.period_from_age_confirmed_date,
    currentSignInAt: body.last_sign_in_at || null,
    likeReplyRate: body.reply_relation_rate,
    messageReplyRate: body.reply_message_rate,
    activeMsgDayOfTheWeek: body.active_msg_day_of_the_week,
    firstMsgResAvgSec: body.first_msg_res_avg_sec,
    meetUpPostCount: body.bulletin_board_post_count,
    screenshotCount: body.screenshot_count,
    violationInfoList: Array.isArray(body.user_violation_info)
      ? body.user_violation_info.map((category) => violationInfo(wire(category)))
      : undefined,
    userScouter: wire(body.user_scouter).end_at || null,
  }));
