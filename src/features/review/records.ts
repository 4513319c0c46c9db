import { z } from 'zod';

import { record } from '@/api/record';

const answer = () =>
  z.object({
    id: z.number(),
    title: z.string(),
    /** The member has given it before. */
    selected: z.boolean(),
  });
export type FeedbackAnswer = z.infer<ReturnType<typeof answer>>;

/** A question; its title tells it from the others. */
const content = () => z.object({ title: z.string(), required: z.boolean(), contents: z.array(answer()) });
export type FeedbackContent = z.infer<ReturnType<typeof content>>;

/** Checked as a whole: without a question that has to be answered, no answer would do. */
export const FeedbackContents = record('FeedbackContents', () => z.array(content()));
export type FeedbackContents = readonly FeedbackContent[];
