/*
 * Lets members block and unblock others and list those they have blocked. The blocks themselves
 * are kept by world.bonds as pairs of member ids, and the list turns those ids back into accounts
 * before it cuts out a page.
 */
import { memberCall } from '../../core/call.ts';
import { pageOf } from '../../core/pages.ts';
import { done, ok } from '../../core/reply.ts';
import type { Language } from '../../core/texts.ts';
import { listedMember } from '../../records/listedMember.ts';
import { target } from '../target.ts';

const pageSize = 20;

/**
 * The id sent to clients is the position plus one, so "Other" is 4. A new entry in the middle
 * would renumber those after it.
 */
const categories: Record<Language, string>[] = [
  { en: 'Not my type', ja: '好みと違う', id: 'Bukan tipeku' },
  { en: 'Rude or pushy', ja: '言動が不快', id: 'Kasar atau memaksa' },
  { en: 'Somebody I know', ja: '知り合い', id: 'Kenalan' },
  { en: 'Other', ja: 'その他', id: 'Lainnya' },
];

const readCategories = memberCall('GET', '/v1/others/get_block_categories', 'query', ({ language }) =>
  ok({
    result: true,
    message: '',
    contents: categories.map((names, index) => ({ id: index + 1, name: names[language] })),
  }),
);

const block = memberCall('POST', '/v1/users/outcomming/blocks', 'query', (request) => {
  const { me, world, body } = request;
  world.bonds.setBlock(me.id, target(request, body.number('target_user_id')).id, true);
  return done();
});

const unblock = memberCall('POST', '/v1/users/outcomming/blocks/delete', 'query', ({ me, world, body }) => {
  // Takes the id as it comes, without looking up the member through target as block does. A
  // missing id counts as 0.
  world.bonds.setBlock(me.id, body.number('target_user_id') ?? 0, false);
  return done();
});

/** Of those who are here, or of those who have left. */
const readBlocked = memberCall(
  'GET',
  '/v1/users/outcomming/blocks',
  'query',
  ({ me, world, query, origin }) => {
    // An id without an account becomes an empty list, which flatMap drops. The split by user_leave
    // happens before paging, so a page is filled from the wanted group alone.
    const accounts = world.bonds
      .blockedBy(me.id)
      .flatMap((id) => world.account(id) ?? [])
      .filter((account) => (account.deletedAt !== null) === query.flag('user_leave'));
    return ok({
      result: true,
      message: '',
      profiles: pageOf(accounts, query, pageSize).map((account) => {
        const profile = listedMember(account, origin);
        // The profile image is repeated as a list of one, or an empty list when there is none.
        return {
          profile,
          profile_images: profile.profile_image
            ? [{ main: true, image_opp_profile: profile.profile_image }]
            : [],
        };
      }),
    });
  },
);

export const blockCalls = [readCategories, block, unblock, readBlocked];
