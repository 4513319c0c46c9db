import { bodyOf, requireSuccess, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { MeetUpPostParams } from './actions';

const path = '/v2/users/bulletin_boards';

const oneOrZero = (isOn: boolean) => (isOn ? '1' : '0');

export const postMeetUp = ({ targetId, ...params }: MeetUpPostParams) =>
  memberRequest({
    path: targetId === undefined ? path : `${path}/edit`,
    multipart: {
      body: params.body,
      hide_matched: oneOrZero(params.hideMatched),
      meet_up_place_prof_address_ids: params.prefectureIds.join(','),
      man_count: params.manCount,
      woman_count: params.womanCount,
      date_plan_id: params.datePlanId || undefined,
      date_budget_id: params.dateBudgetId || undefined,
      place_text: params.areaYouHope || undefined,
      image: params.base64Image || undefined,
      ...(targetId === undefined
        ? { target_date: params.targetDate, time_slot: params.timeZone }
        : { target_id: targetId, remove_image: oneOrZero(params.removeImage) }),
    },
    quiet: true,
  });

export const deleteMeetUp = () =>
  memberRequest({ path: '/v1/users/bulletin_boards/delete', json: {}, quiet: true });

/** What the service says about a change that it has made; it may have nothing to say. */
export function parseSuccessResponse(reply: Reply): string | undefined {
  requireSuccess(reply);
  const { message } = bodyOf(reply);
  return typeof message === 'string' ? message : undefined;
}
