import { z } from 'zod';

export const longestPlace = 20;
export const longestBody = 140;

/** What a member writes in a post. It is sent without blanks around it. */
export const postTexts = z.object({
  areaYouHope: z.string().trim().max(longestPlace),
  body: z.string().trim().min(1).max(longestBody),
});
export type PostTexts = z.infer<typeof postTexts>;
