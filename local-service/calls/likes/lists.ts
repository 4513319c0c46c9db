/*
 * Builds the lists of members around likes: those already liked, and those suggested. suggestions
 * picks and orders accounts, and the three calls using it differ in how many they ask for or in
 * the shape they send. Two of them hand ids to rowsOf; the super like call writes its own rows
 * from the accounts.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageOf } from '../../core/pages.ts';
import { ok } from '../../core/reply.ts';
import { masterName } from '../../masters/index.ts';
import { mainPicture } from '../../records/pictures.ts';
import type { Account } from '../../world/account.ts';
import { visibleTo } from '../../world/search.ts';
import { rowsOf } from './rows.ts';

const pageSize = 20;

const sentLikes = memberCall('GET', '/v3/users/outcomming/relations', 'query', (request) => {
  const { world, me, query } = request;
  // Ids are paged first, so rows are built for one page.
  const ids = world.bonds.likesFrom(me.id).map((like) => like.to);
  return ok({
    result: true,
    message: '',
    disp_count: pageSize,
    profiles: rowsOf(request, pageOf(ids, query, pageSize)),
  });
});

/** Members whom the reader could like, beginning with those who visited. */
export function suggestions({ world, me }: MemberRequest, count: number): Account[] {
  // A set, as the sort asks for each account whether it visited. A visitor against a non-visitor
  // gives 1 - 0 = 1 and moves ahead; equal ones keep the order of visibleTo, as the sort is
  // stable. The cut to count comes last, so no visitor loses a place to a non-visitor.
  const visitors = new Set(world.bonds.visitsTo(me.id).map((visit) => visit.from));
  return visibleTo(me, world)
    .filter((account) => !world.bonds.like(me.id, account.id))
    .sort((one, other) => Number(visitors.has(other.id)) - Number(visitors.has(one.id)))
    .slice(0, count);
}

const suggested = memberCall('GET', '/v3/users/opp/profiles/suggest', 'query', (request) =>
  ok({
    result: true,
    message: '',
    disp_count: pageSize,
    profiles: rowsOf(
      request,
      suggestions(request, pageSize).map((account) => account.id),
    ),
  }),
);

const likePromotion = memberCall('POST', '/v1/users/visitors/like_pr_modal', 'body', (request) =>
  ok({
    result: true,
    message: '',
    profiles: rowsOf(
      request,
      suggestions(request, 10).map((account) => account.id),
    ).map(({ profile, incomming_relation }) => ({
      profile,
      incomming_relation,
      profile_images: profile.profile_image
        ? [{ main: true, image: { was_accepted: profile.profile_image } }]
        : [],
    })),
  }),
);

const superLikePromotion = memberCall('POST', '/v1/users/visitors/super_like_modal', 'body', (request) => {
  const { world, origin } = request;
  // With the switch off no suggestions are made and total_count is 0. Otherwise it counts the rows
  // sent, at most 10.
  const accounts = world.switches.superLikeModal ? suggestions(request, 10) : [];
  return ok({
    result: true,
    message: '',
    enable_super_like_modal: world.switches.superLikeModal,
    total_count: accounts.length,
    profiles: accounts.map((account) => ({
      user_id: account.id,
      name: account.name,
      age: account.age,
      prof_job: masterName(account.country, 'job', account.choices.jobId),
      prof_address: masterName(account.country, 'prefecture', account.choices.addressId),
      prof_annual_income: masterName(account.country, 'annual_income', account.choices.annualIncomeId),
      main_image: mainPicture(account, origin),
      blacklist_ages: account.blacklistAges,
    })),
  });
});

export const likeListCalls = [sentLikes, suggested, likePromotion, superLikePromotion];
