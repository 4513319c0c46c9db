import { z } from 'zod';

import {
  GeneralProfileRecord,
  IncomingRelationAssociationWithUserRecord,
  MatchAssociationWithUserRecord,
} from '@/api/profileRecords';
import { record } from '@/api/record';

/** A like that the member has received, with who sent it. */
export const ProfileRecordSchema = record('ReceivedLike', () =>
  GeneralProfileRecord.schema()
    .and(MatchAssociationWithUserRecord.schema())
    .and(IncomingRelationAssociationWithUserRecord.schema()),
);
export type ReceivedLike = z.infer<ReturnType<typeof ProfileRecordSchema.schema>> & {
  outgoingLike?: boolean;
};

/** The likes of one period, under the heading that the service gives it. */
export interface LikesSection {
  sectionType: string;
  data: readonly ReceivedLike[];
}
