import type { MemberRequest } from '../core/call.ts';
import { errorCode, Refusal } from '../core/reply.ts';
import type { Account } from '../world/account.ts';

/** The member whom a request is about, as long as both may meet. */
export function target({ world, me }: MemberRequest, id: number | undefined): Account {
  const account = id === undefined ? undefined : world.account(id);
  if (!account || account.country !== me.country || account.banned || account.deletedAt !== null) {
    throw new Refusal('memberGone', errorCode.notFound, 404);
  }
  return account;
}

/** The same for whoever wants to get in touch, which a block of either side forbids. */
export function reachable(request: MemberRequest, id: number | undefined): Account {
  const { world, me } = request;
  const account = target(request, id);
  if (world.bonds.blocks(me.id, account.id) || world.bonds.blocks(account.id, me.id)) {
    throw new Refusal('blocked', errorCode.denied);
  }
  return account;
}
