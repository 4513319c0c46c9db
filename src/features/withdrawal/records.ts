/*
 * Describes one row of the withdrawal list, as a type and as the schema that checks it at run
 * time.
 */
import { LikeRateRecord } from '@/api/profileRecords';
import { record } from '@/api/record';
import { relatedMemberRecord, type RelatedMember } from '@/api/relatedMembers';

/** A match who has left the service. */
export type WithdrawalRecord = RelatedMember & LikeRateRecord;

/**
 * The type and the schema join the same two parts; a part added to one has to be added to the
 * other, or the check and the type drift apart.
 */
export const WithdrawalRecordSchema = record<WithdrawalRecord>('WithdrawalRecord', () =>
  relatedMemberRecord('WithdrawalRecord').schema().and(LikeRateRecord.schema()),
);
