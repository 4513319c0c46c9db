/*
 * Follows the proof of identity from the status request to the upload. The steps of asking and
 * sending are handed to the shared functions of the certification review, each of which gets the
 * state and returns the next; only the kept documents, the name and the address are set here.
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

import { ActionType, type SelfCertificationAction } from './actions';
import type { SelfCertificationInformation } from './records';

/** Whether the member has proved who they are, by a document and a selfie. */
export interface SelfCertificationState extends Certification<SelfCertificationInformation> {
  name: string | null;
  address: string | null;
}

const initialState: SelfCertificationState = { ...nothingKnown, name: null, address: null };

export function selfCertificationReducer(
  state = initialState,
  unknown: UnknownAction,
): SelfCertificationState {
  // The cast only serves the types: actions of other features arrive here too, and `default`
  // returns the same state for them.
  const action = unknown as SelfCertificationAction;
  switch (action.type) {
    case ActionType.SelfCertificationStatusRequested:
      return asked(state);
    case ActionType.SelfCertificationStatusRequestSucceeded:
      return told(state, action.status);
    case ActionType.SelfCertificationStatusRequestFailed:
      return untold(state);
    case ActionType.KeepSelfCertificationInformation:
      // Replaces the documents as a whole; an action without information sets them to undefined
      // and so forgets them.
      return { ...state, documents: action.information };
    case ActionType.UploadRequested:
      return sending(state);
    case ActionType.UploadSucceeded:
      return sent(state);
    case ActionType.UploadFailed:
      return notSent(state);
    case ActionType.UpdateName:
      return { ...state, name: action.name };
    case ActionType.UpdateAddress:
      return { ...state, address: action.address };
    default:
      return state;
  }
}
