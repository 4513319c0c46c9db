/*
 * Keeps the status of the proof of age, the course of its requests and the photo about to be sent.
 * The steps themselves come from the shared `review` functions, which take the old state and give
 * the next; only keeping the photo is done here.
 */
import type { UnknownAction } from 'redux';

import {
  asked,
  nothingKnown,
  notSent,
  sending,
  sent,
  told,
  untold,
  type Certification,
} from '@/features/certification/review';

import { ActionType, type AgeCertificationAction } from './actions';
import type { AgeDocument } from './records';

/** Whether the member has proved to be of age, by a photo of one document. */
export type AgeCertificationState = Certification<AgeDocument>;

const initialState: AgeCertificationState = nothingKnown;

export function ageCertificationReducer(state = initialState, unknown: UnknownAction): AgeCertificationState {
  const action = unknown as AgeCertificationAction;
  switch (action.type) {
    case ActionType.AgeCertificationStatusRequested:
      return asked(state);
    case ActionType.AgeCertificationStatusRequestSucceeded:
      return told(state, action.status);
    case ActionType.AgeCertificationStatusRequestFailed:
      return untold(state);
    case ActionType.KeepAgeCertificationDocument:
      // An action without a document overwrites the kept one with undefined, and so forgets it.
      return { ...state, documents: action.document };
    // Neither the photo nor the callback of the action goes into the state.
    case ActionType.UploadAgeCertificationRequested:
      return sending(state);
    case ActionType.UploadAgeCertificationSucceeded:
      return sent(state);
    case ActionType.UploadAgeCertificationFailed:
      return notSent(state);
    default:
      return state;
  }
}
