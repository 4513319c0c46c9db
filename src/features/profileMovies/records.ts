import { z } from 'zod';

import {
  GeneralProfileRecord,
  LikeAssociationWithUserRecord,
  LikeRateRecord,
  MatchAssociationWithUserRecord,
} from '@/api/profileRecords';
import { record } from '@/api/record';
import { ReviewStatus } from '@/api/reviewStatus';
import { MovieFiles } from '@/features/profileDetail/records';

/** One movie of the gallery, with its owner and what stands between the owner and the viewer. */
export const ProfileMovieGalleryRecordSchema = record('ProfileMovieGalleryRecord', () =>
  z
    .object({
      profile: GeneralProfileRecord.schema(),
      id: z.number(),
      approvableStatus: z.enum(ReviewStatus),
      /** The viewer may watch it without unlocking it. */
      viewable: z.boolean(),
      alreadyViewed: z.boolean(),
      /** The viewer may watch any movie without unlocking it. */
      canWatchMoviesForFree: z.boolean(),
      movie: MovieFiles(),
    })
    .and(LikeAssociationWithUserRecord.schema())
    .and(MatchAssociationWithUserRecord.schema())
    .and(LikeRateRecord.schema()),
);
export type ProfileMovieGalleryRecord = z.infer<ReturnType<typeof ProfileMovieGalleryRecordSchema.schema>>;

export const GalleryPage = record('GalleryPage', () =>
  z.object({ loadedPageIndex: z.number(), loadedPageCount: z.number() }),
);
