import { z } from 'zod';

import { record } from '@/api/record';

/** What an example is for; also the name of the form field that takes it. */
export const ExampleSentenceKind = { Tweeting: 'tweeting', SelfIntroduction: 'selfIntroduction' } as const;
export type ExampleSentenceKind = (typeof ExampleSentenceKind)[keyof typeof ExampleSentenceKind];

export const ExampleSentenceSchema = record('ExampleSentence', () => z.object({ value: z.string() }));
export type ExampleSentence = z.infer<ReturnType<typeof ExampleSentenceSchema.schema>>;

export interface ChosenExample extends ExampleSentence {
  exampleSentenceKind: ExampleSentenceKind;
}
