import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { ChosenExample, ExampleSentence, ExampleSentenceKind } from './records';

export const ActionType = {
  FetchExampleSentencesRequest: 'FetchExampleSentencesRequest',
  FetchExampleSentencesFailure: 'FetchExampleSentencesFailure',
  FetchExampleSentencesSuccess: 'FetchExampleSentencesSuccess',
  UseExampleSentence: 'UseExampleSentence',
} as const;

export const fetchExampleSentencesRequested = (exampleSentenceKind: ExampleSentenceKind) => ({
  type: ActionType.FetchExampleSentencesRequest,
  exampleSentenceKind,
});
export const fetchExampleSentencesFailed = (error?: Failure) => ({
  type: ActionType.FetchExampleSentencesFailure,
  error,
});
export const fetchExampleSentencesSucceeded = (exampleSentences: ExampleSentence[]) => ({
  type: ActionType.FetchExampleSentencesSuccess,
  exampleSentences,
});
export const useExampleSentence = (example: ChosenExample) => ({
  type: ActionType.UseExampleSentence,
  useExampleSentence: example,
});

export type ExampleSentenceAction = ActionsOf<typeof import('./actions')>;
