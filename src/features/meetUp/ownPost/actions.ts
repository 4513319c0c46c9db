import type { ActionsOf } from '@/workflow/actionsOf';

import type { MeetUpRecord } from '../records';

export const ActionType = {
  FetchMeetUpYourOwnPostRequested: 'FetchMeetUpYourOwnPostRequested',
  FetchMeetUpYourOwnPostReceived: 'FetchMeetUpYourOwnPostReceived',
  FetchMeetUpYourOwnPostRequestFailed: 'FetchMeetUpYourOwnPostRequestFailed',
} as const;

export const fetchMeetUpYourOwnPostRequested = () => ({ type: ActionType.FetchMeetUpYourOwnPostRequested });
/** Null: the member has none. */
export const fetchMeetUpYourOwnPostReceived = (yourOwnPost: MeetUpRecord | null) => ({
  type: ActionType.FetchMeetUpYourOwnPostReceived,
  yourOwnPost,
});
export const fetchMeetUpYourOwnPostRequestFailed = () => ({
  type: ActionType.FetchMeetUpYourOwnPostRequestFailed,
});

export type OwnPostAction = ActionsOf<typeof import('./actions')>;
