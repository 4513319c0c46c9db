import {
  BlockAssociationWithUserRecord,
  blockAssociationWithUserObject,
  LikeRateRecord,
  likeRateObject,
} from '@/api/profileRecords';
import { record, type Wire } from '@/api/record';
import { relatedMemberObject, relatedMemberRecord, type RelatedMember } from '@/api/relatedMembers';

export type Favorite = RelatedMember & BlockAssociationWithUserRecord & LikeRateRecord;

const Related = relatedMemberRecord('FavoriteRecord');

export const FavoriteRecordSchema = record<Favorite>('FavoriteRecord', () =>
  Related.schema().and(BlockAssociationWithUserRecord.schema()).and(LikeRateRecord.schema()),
);

export const favoriteObject = (item: Wire) => ({
  ...relatedMemberObject(item),
  ...blockAssociationWithUserObject(item),
  ...likeRateObject(item),
});
