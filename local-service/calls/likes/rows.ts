/*
 * Turns member ids into rows for lists, keeping the order of the ids. Ids without an account are
 * dropped, so callers can't match rows to ids by position.
 */
import type { MemberRequest } from '../../core/call.ts';
import { listedMember } from '../../records/listedMember.ts';
import type { ListedMember } from '../../records/listedMember.ts';
import { relation } from '../../records/relation.ts';
import type { Relation } from '../../records/relation.ts';

/**
 * The relation's fields lie beside profile, not inside it.
 */
export type RelatedRow = { profile: ListedMember } & Relation;

/** Members by their ids, each with what stands between them and the reader. */
export const rowsOf = ({ world, me, origin }: MemberRequest, ids: number[]): RelatedRow[] =>
  ids
    .map((id) => world.account(id))
    .filter((account) => account !== undefined)
    .map((account) => ({ profile: listedMember(account, origin), ...relation(me, account, world) }));
