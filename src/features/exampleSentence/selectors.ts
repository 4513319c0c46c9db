import type { RootState } from '@/store/rootReducer';

import type { ExampleSentence } from './records';

const none: ExampleSentence[] = [];

export const exampleSentencesSelector = (state: RootState) => state.exampleSentence.exampleSentences ?? none;
export const useExampleSentenceSelector = (state: RootState) => state.exampleSentence.useExampleSentence;
