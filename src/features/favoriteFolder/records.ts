import { z } from 'zod';

import { record } from '@/api/record';

export const FavoriteFolderSchema = record('FavoriteFolder', () =>
  z.object({ id: z.number(), name: z.string() }),
);
export type FavoriteFolder = z.infer<ReturnType<typeof FavoriteFolderSchema.schema>>;
