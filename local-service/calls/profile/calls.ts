/*
 * Gathers the calls around a member's own profile: those defined here read it, offer example texts
 * and handle invitations, and the lists of the neighbouring modules are joined to them at the end.
 * An invitation works by code: one member shares theirs, another redeems it, and both gain points.
 */
import { memberCall } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { ownProfile } from '../../records/ownProfile.ts';
import { exampleIntroductions, exampleTweets } from './examples.ts';
import { movieCalls } from './movies.ts';
import { pictureCalls } from './pictures.ts';
import { stepCalls } from './steps.ts';
import { updateCalls } from './update.ts';

const readOwnProfile = memberCall('GET', '/v1/users/me/profile', 'query', ({ me, world, origin }) =>
  ok(ownProfile(me, world, origin)),
);

const tweetTemplates = memberCall('GET', '/v2/users/tweet/templates', 'query', ({ me }) =>
  ok({
    result: true,
    message: '',
    tweet_templates: exampleTweets[me.country][me.sex].map((tweet) => ({ tweet })),
  }),
);

const commentTemplates = memberCall('GET', '/v1/users/comment/templates', 'query', ({ me }) =>
  ok({
    result: true,
    message: '',
    comment_templates: exampleIntroductions[me.country][me.sex].map((comment) => ({ comment })),
  }),
);

const invitation = memberCall('GET', '/v1/users/friend_invites', 'query', ({ me, siteOrigin }) => {
  const link = `${siteOrigin}/page/invite?code=${me.inviteCode}`;
  return ok({
    result: true,
    message: '',
    invite_code: me.inviteCode,
    line_share_link: link,
    twitter_share_link: link,
    other_share_link: link,
  });
});

const acceptInvitation = memberCall(
  'POST',
  '/v1/users/friend_invites',
  'query',
  ({ me, body, world, language }) => {
    // Codes are compared in capitals, so one typed in small letters still matches an inviteCode
    // stored in capitals.
    const code = body.text('invite_code').toUpperCase();
    // invitedBy doubles as the mark that a member has redeemed a code, which they can do once.
    if (me.invitedBy !== null) throw new Refusal('inviteUsed', errorCode.denied);
    const friend = [...world.accounts.values()].find((account) => account.inviteCode === code);
    // One's own code is refused like an unknown one. All refusals come before the first change, so
    // a refused code moves no points.
    if (!friend || friend === me) throw new Refusal('inviteUnknown');
    me.invitedBy = code;
    me.points += 10;
    friend.points += 10;
    return done(say(language, 'inviteAccepted'));
  },
);

export const profileCalls = [
  readOwnProfile,
  tweetTemplates,
  commentTemplates,
  invitation,
  acceptInvitation,
  ...stepCalls,
  ...updateCalls,
  ...pictureCalls,
  ...movieCalls,
];
