import type { FeedbackContents } from '@/features/review/records';

/** The chosen answer of each question, by its title, in the order in which the questions were first touched. */
export type Answers = ReadonlyMap<string, number | undefined>;

/** What the member has answered before. */
export const answersBefore = (contents: FeedbackContents): Answers =>
  new Map(
    contents.map(({ title, contents: answers }) => [title, answers.find(({ selected }) => selected)?.id]),
  );

export const isComplete = (contents: FeedbackContents, answers: Answers): boolean =>
  contents.every(({ title, required }) => !required || Boolean(answers.get(title)));

export const chosenIds = (answers: Answers): number[] =>
  [...answers.values()].filter((id): id is number => Boolean(id));
