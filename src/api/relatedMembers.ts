/** The service's lists of members together with what stands between them and the reader. */
import { z } from 'zod';

import {
  GeneralProfileRecord,
  generalProfileObject,
  LikeAssociationWithUserRecord,
  likeAssociationWithUserObject,
  MatchAssociationWithUserRecord,
  matchAssociationWithUserObject,
} from './profileRecords';
import { record, requireRecord, requireRows, wire, type RecordShape, type Rows, type Wire } from './record';
import { bodyOf, type Reply } from './reply';

export type RelatedMember = GeneralProfileRecord &
  LikeAssociationWithUserRecord &
  MatchAssociationWithUserRecord;

/** Each list has a record of its own name, so that a wrong reply says whose it was. */
export const relatedMemberRecord = (name: string): RecordShape<RelatedMember> =>
  record(name, () =>
    GeneralProfileRecord.schema()
      .and(LikeAssociationWithUserRecord.schema())
      .and(MatchAssociationWithUserRecord.schema()),
  );

export const relatedMemberObject = (item: Wire) => ({
  ...generalProfileObject(item),
  ...likeAssociationWithUserObject(item),
  ...matchAssociationWithUserObject(item),
});

export interface Page<Row> extends Rows<Row> {
  /** How many rows a full page has. */
  displayCount: number;
}

const DisplayCount = record('disp_count', () => z.number());

/** Some calls put the list into `data`, others beside the result. A page without its size is none. */
export function parsePage<Row>(
  reply: Reply,
  shape: RecordShape<Row>,
  read: (item: Wire) => unknown = relatedMemberObject,
): Page<Row> {
  const body = bodyOf(reply);
  const { profiles, disp_count } = body.data ? wire(body.data) : body;
  return {
    displayCount: requireRecord(DisplayCount, disp_count),
    ...requireRows(shape, profiles ?? [], read),
  };
}
