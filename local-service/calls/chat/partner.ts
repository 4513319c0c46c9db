import type { MemberRequest } from '../../core/call.ts';
import { errorCode, Refusal } from '../../core/reply.ts';
import type { Account } from '../../world/account.ts';
import { partnerIn } from '../../world/chats.ts';
import { target } from '../target.ts';

/** The partner behind a room: somebody whom the member matched with, or the service itself. Also who has left. */
export function partner({ me, world }: MemberRequest, room: string): Account {
  const other = world.account(partnerIn(room, me.id) ?? 0);
  if (!other || other.country !== me.country) throw new Refusal('memberGone', errorCode.notFound, 404);
  if (!other.isOfficial && !world.bonds.matched(me.id, other.id)) {
    throw new Refusal('notMatched', errorCode.denied);
  }
  return other;
}

/** The same for whoever wants to write. */
export function writablePartner(request: MemberRequest, room: string): Account {
  const { me, world } = request;
  const other = target(request, partner(request, room).id);
  if (world.bonds.blocks(me.id, other.id) || world.bonds.blocks(other.id, me.id)) {
    throw new Refusal('blocked', errorCode.denied);
  }
  return other;
}
