import { z } from 'zod';

import { GeneralProfileRecord, LikeAssociationWithUserRecord, TweetRecord } from '@/api/profileRecords';
import { record } from '@/api/record';

export const ForceRecommendUserRecordSchema = record('ForceRecommendUserRecord', () =>
  GeneralProfileRecord.schema().and(LikeAssociationWithUserRecord.schema()).and(TweetRecord.schema()),
);
export type RecommendedMember = z.infer<ReturnType<typeof ForceRecommendUserRecordSchema.schema>>;

export const ForceRecommendResponseRecord = record('ForceRecommendResponseRecord', () =>
  z.object({ loadedPageIndex: z.number(), dispCount: z.number(), totalCount: z.number() }),
);

export interface ForceRecommendPage extends z.infer<ReturnType<typeof ForceRecommendResponseRecord.schema>> {
  profiles: readonly RecommendedMember[];
  /** With those that were left out as unreadable. */
  sent: number;
}
