import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type ExampleSentenceAction } from './actions';
import type { ChosenExample, ExampleSentence } from './records';

export interface ExampleSentenceState {
  requesting: boolean;
  error?: Failure | true;
  exampleSentences?: ExampleSentence[];
  /** What the member chose last, for the field it belongs to. */
  useExampleSentence?: ChosenExample;
}

const initialState: ExampleSentenceState = { requesting: false };

export function exampleSentenceReducer(state = initialState, unknown: UnknownAction): ExampleSentenceState {
  const action = unknown as ExampleSentenceAction;
  switch (action.type) {
    case ActionType.FetchExampleSentencesRequest:
      return { requesting: true };
    case ActionType.FetchExampleSentencesFailure:
      return { ...state, requesting: false, error: action.error ?? true };
    case ActionType.FetchExampleSentencesSuccess:
      return { ...state, requesting: false, exampleSentences: action.exampleSentences };
    case ActionType.UseExampleSentence:
      return { ...state, useExampleSentence: action.useExampleSentence };
    default:
      return state;
  }
}
