import type { UnknownAction } from 'redux';

import { ActionType as BulkMessage } from '@/features/bulkMessage/actions';
import { ActionType as Like, type likeSucceeded } from '@/features/like/actions';
import { ActionType as LookAtMe, type lookAtMeSucceeded } from '@/features/lookAtMe/actions';
import { ActionType as InstantDates } from '@/features/meetUp/instantDates/actions';
import { ActionType as MeetUpPost } from '@/features/meetUpPost/actions';
import { ActionType as Memo, type saveMemoSucceeded } from '@/features/memo/actions';
import { ActionType as Template } from '@/features/messageTemplate/actions';
import { ActionType as Schedule, type saveScheduleSucceeded } from '@/features/schedulePost/actions';
import { ActionType as Identity } from '@/features/selfCertification/actions';
import {
  ActionType as Violation,
  type submitViolationSucceeded,
} from '@/features/violationSubmission/actions';

import { ActionType, type DraftKey, type keepDraft } from './actions';

/**
 * What members had entered in forms that went away under their hands. It lives in memory only and ends with the login.
 * Chats and the completing of a new profile keep their own, since those outlive being left.
 */
export interface DraftsState {
  /** By the forms' keys. */
  entries: Readonly<Record<string, unknown>>;
}

const initialState: DraftsState = { entries: {} };

type ActionOf<Creator extends (...args: never[]) => unknown> = ReturnType<Creator>;

/** The draft that a change makes good for: its form may have gone before the answer came. */
function savedBy(unknown: UnknownAction): DraftKey | undefined {
  switch (unknown.type) {
    case Memo.SaveMemoSuccess:
      return `memo/${(unknown as ActionOf<typeof saveMemoSucceeded>).userId}`;
    case Violation.SubmitViolationSucceeded:
      return `report/${(unknown as ActionOf<typeof submitViolationSucceeded>).userId}`;
    case Like.LikeSuccess:
      return `likeWithMessage/${(unknown as ActionOf<typeof likeSucceeded>).targetUserId}`;
    case LookAtMe.LookAtMeSuccess:
      return `lookAtMeForm/${(unknown as ActionOf<typeof lookAtMeSucceeded>).targetUserId}`;
    case LookAtMe.LookAtMeSummarySuccess:
      return 'lookAtMeForm';
    case BulkMessage.SendBulkMessagesSucceeded:
      return 'bulkMessage';
    case Template.InsertMessageTemplateRequestSuccess:
      return 'messageTemplates';
    case MeetUpPost.PostMeetUpSuccess:
    case MeetUpPost.DeleteMeetUpSuccess:
      return 'meetUpPost';
    case InstantDates.PostInstantDateSucceeded:
      return 'instantDate';
    case Identity.UploadSucceeded:
      return 'identity';
    case Schedule.SaveScheduleSuccess:
      return (unknown as ActionOf<typeof saveScheduleSucceeded>).draftKey;
    default:
      return undefined;
  }
}

function withDraft(state: DraftsState, key: DraftKey, entries: unknown): DraftsState {
  if (state.entries[key] === entries) return state;
  const { [key]: _, ...others } = state.entries;
  return { entries: entries === undefined ? others : { ...others, [key]: entries } };
}

export function draftsReducer(state = initialState, action: UnknownAction): DraftsState {
  if (action.type === ActionType.KeepDraft) {
    const { key, entries } = action as ActionOf<typeof keepDraft>;
    return withDraft(state, key, entries);
  }
  const saved = savedBy(action);
  return saved ? withDraft(state, saved, undefined) : state;
}
