/*
 * Shows other members to the reader: a full profile, an example profile, and recommendations next
 * to a profile. Reading a real profile also changes the world through visit, while the other two
 * only read. The insight and media calls are added to the exported list.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { listedMember } from '../../records/listedMember.ts';
import { viewedProfile } from '../../records/viewedProfile.ts';
import type { Account } from '../../world/account.ts';
import { visit } from '../../world/deeds.ts';
import { visibleTo } from '../../world/search.ts';
import { target } from '../target.ts';
import { insightCalls } from './insights.ts';
import { mediaCalls } from './media.ts';

/** Somebody of the reader's own sex who introduces herself well. */
function exampleFor({ me, world }: MemberRequest): Account {
  const length = (account: Account) => account.texts.introduction?.length ?? 0;
  // The search starts from the reader, who is returned when nobody has a longer introduction. On a
  // tie the earlier one stays: with 40 for the reader, then 75 and 75, the first 75 wins.
  return [...world.accounts.values()]
    .filter((account) => account !== me && account.sex === me.sex && account.country === me.country)
    .reduce((best, account) => (length(account) > length(best) ? account : best), me);
}

/** Looking at a profile leaves a footprint, which its owner learns of at once. */
const readProfile = memberCall('GET', '/v2/users/:memberId/profile', 'query', (request) => {
  const { me, world, query, origin } = request;
  // Returns before visit, so an example leaves no footprint.
  if (query.flag('example')) return ok(viewedProfile(exampleFor(request), me, world, origin));
  const other = target(request, query.number('memberId'));
  visit(request, me, other);
  if (query.text('request_from') === 'bulletin_boards') world.posts.viewed(other);
  return ok(viewedProfile(other, me, world, origin));
});

const recommended = memberCall('GET', '/v1/users/recommends', 'query', ({ me, world, query, origin }) => {
  const shown = query.number('target_user_id') ?? 0;
  const others = visibleTo(me, world).filter((account) => account.id !== shown);
  // Turns the list so that different profiles lead to different picks, and the same profile to the
  // same ones. With 12 others and id 57 the start is 57 % 12 = 9, giving positions 9 to 11 and
  // then 0 to 6. An empty list gets 0, as a remainder by zero is NaN.
  const start = others.length === 0 ? 0 : shown % others.length;
  return ok({
    result: true,
    message: '',
    profiles: [...others.slice(start), ...others.slice(0, start)]
      .slice(0, 10)
      .map((account) => ({ profile: listedMember(account, origin) })),
  });
});

export const otherMemberCalls = [readProfile, recommended, ...insightCalls, ...mediaCalls];
