import { z } from 'zod';

import { record } from '@/api/record';

const Genre = () =>
  z.object({
    id: z.number(),
    name: z.string(),
    description: z.string(),
    image: z.string(),
    pickup: z.boolean(),
    /** The member shows it on the own profile. */
    registered: z.boolean(),
    sortOrder: z.number(),
    maleMemberCount: z.number(),
    femaleMemberCount: z.number(),
    /** What it costs to open one of its members; up to 0 they are all open. */
    needPoints: z.number(),
  });

/** A theme that members add to their profile. They know it as a tag. */
export const GenreSchema = record('Genre', Genre);
export type Genre = z.infer<ReturnType<typeof GenreSchema.schema>>;

export const PickUpGenreSchema = record('PickUpGenre', () =>
  Genre().extend({ userImages: z.array(z.object({ userImage: z.string() })).nullish() }),
);
export type PickUpGenre = z.infer<ReturnType<typeof PickUpGenreSchema.schema>>;
