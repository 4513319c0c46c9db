import type { Failure } from '@/api/envelope';
import type { TimeZone } from '@/features/meetUp/meetUpTime';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  PostMeetUpRequest: 'PostMeetUpRequest',
  PostMeetUpSuccess: 'PostMeetUpSuccess',
  PostMeetUpFailure: 'PostMeetUpFailure',
  DeleteMeetUpRequest: 'DeleteMeetUpRequest',
  DeleteMeetUpSuccess: 'DeleteMeetUpSuccess',
  DeleteMeetUpFailure: 'DeleteMeetUpFailure',
  ResetMeetUpPost: 'ResetMeetUpPost',
} as const;

export interface MeetUpPostParams {
  /** The post that is edited; without it, it is a new one. */
  targetId?: number;
  /** The day as the form shows it, such as "Today 3/7(Sat)". Like the time, it stands once the post is out. */
  targetDate: string;
  timeZone: TimeZone;
  body: string;
  hideMatched: boolean;
  prefectureIds: readonly number[];
  datePlanId?: number;
  dateBudgetId?: number;
  manCount: number;
  womanCount: number;
  areaYouHope?: string;
  /** A new photo, as a data address. */
  base64Image?: string | null;
  /** The photo that the post has is taken away. */
  removeImage: boolean;
}

export const postMeetUpRequested = (params: MeetUpPostParams) => ({
  type: ActionType.PostMeetUpRequest,
  params,
});
export const postMeetUpSucceeded = (message?: string) => ({ type: ActionType.PostMeetUpSuccess, message });
export const postMeetUpFailed = (error?: Failure) => ({ type: ActionType.PostMeetUpFailure, error });

/** Deletes the one post that the member has. */
export const deleteMeetUpRequested = () => ({ type: ActionType.DeleteMeetUpRequest });
export const deleteMeetUpSucceeded = (message?: string) => ({
  type: ActionType.DeleteMeetUpSuccess,
  message,
});
export const deleteMeetUpFailed = (error?: Failure) => ({ type: ActionType.DeleteMeetUpFailure, error });

/** What was done before is no news any more. */
export const resetMeetUpPost = () => ({ type: ActionType.ResetMeetUpPost });

export type MeetUpPostAction = ActionsOf<typeof import('./actions')>;
