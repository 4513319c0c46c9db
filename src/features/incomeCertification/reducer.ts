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

import { ActionType, type IncomeCertificationAction } from './actions';

/** Whether the member has proved what they earn, by a photo of one document. */
export type IncomeCertificationState = Certification<string>;

const initialState: IncomeCertificationState = nothingKnown;

export function incomeCertificationReducer(
  state = initialState,
  unknown: UnknownAction,
): IncomeCertificationState {
  const action = unknown as IncomeCertificationAction;
  switch (action.type) {
    case ActionType.IncomeCertificationStatusRequested:
      return asked(state);
    case ActionType.IncomeCertificationStatusRequestSucceeded:
      return told(state, action.status);
    case ActionType.IncomeCertificationStatusRequestFailed:
      return untold(state);
    case ActionType.KeepIncomeCertificationDocument:
      return { ...state, documents: action.imageSource };
    case ActionType.UploadIncomeCertificationRequested:
      return sending(state);
    case ActionType.UploadIncomeCertificationSucceeded:
      return sent(state);
    case ActionType.UploadIncomeCertificationFailed:
      return notSent(state);
    default:
      return state;
  }
}
