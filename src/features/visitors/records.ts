import { LikeRateRecord, likeRateObject } from '@/api/profileRecords';
import { record, type Wire } from '@/api/record';
import { relatedMemberObject, relatedMemberRecord, type RelatedMember } from '@/api/relatedMembers';

export type Visitor = RelatedMember & LikeRateRecord;

/** Who came on one day. */
export interface VisitorDay {
  /** As its heading shows it. */
  visitDate: string;
  data: readonly Visitor[];
}

const Related = relatedMemberRecord('Visitor');

export const ProfileRecordSchema = record<Visitor>('Visitor', () =>
  Related.schema().and(LikeRateRecord.schema()),
);

export const visitorObject = (item: Wire) => ({ ...relatedMemberObject(item), ...likeRateObject(item) });
