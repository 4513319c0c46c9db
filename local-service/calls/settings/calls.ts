/*
 * Reads and changes a member's settings for privacy, hidden ages and calls, and lists matches who
 * have left. The settings are fields of the account itself, so a change holds from the next
 * request on.
 */
import { memberCall } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { likeRate } from '../../world/prices.ts';
import { rowsOf } from '../likes/rows.ts';

/** Whoever is private is listed as before, but nobody sees whether they are online. */
const changePrivacy = memberCall('POST', '/v1/users/update_private', 'query', ({ me, body, language }) => {
  me.isPrivate = body.flag('enabled');
  return done(say(language, 'saved'));
});

const agesPath = '/v1/users/blacklist_ages';

const readHiddenAges = memberCall('GET', agesPath, 'query', ({ me }) =>
  ok({ result: true, message: '', blacklist_ages: me.blacklistAges.map((age) => ({ age })) }),
);

/** Women hide from ages with the plus membership, men with gold or VIP. */
const changeHiddenAges = memberCall('POST', agesPath, 'body', ({ me, body, language }) => {
  const { plus, gold, vip } = me.membership;
  // The sex decides which plans count: a man with plus alone is refused, and so is a woman with
  // gold alone.
  if (!(me.sex === 'female' ? plus : gold || vip)) throw new Refusal('needsPlan', errorCode.denied);
  // The list sent replaces the earlier one, so ages left out of it are no longer hidden.
  me.blacklistAges = body.ids('ages');
  return done(say(language, 'saved'));
});

/** Matches who have left the service since. */
const withdrawnMatches = memberCall('GET', '/v1/users/matchs/withdrawal_users', 'query', (request) => {
  const { me, world } = request;
  // An unknown account and one that is still here both come to null and drop out. The ids that
  // remain therefore have an account, which the lookup for relation_point relies on.
  const ids = world.bonds.matchesOf(me.id).filter((id) => (world.account(id)?.deletedAt ?? null) !== null);
  return ok({
    result: true,
    message: '',
    profiles: rowsOf(request, ids).map((row) => ({
      ...row,
      relation_point: likeRate(world.account(row.profile.user_id)!),
    })),
  });
});

const changeCalls = memberCall('POST', '/v1/users/update_call_allow', 'body', ({ me, body }) => {
  // Asking for the field first tells an absent one from false, so a request with voice_call_allow
  // alone leaves video calls as they were. The reply carries both.
  if (body.has('voice_call_allow')) me.voiceCallAllow = body.flag('voice_call_allow');
  if (body.has('video_call_allow')) me.videoCallAllow = body.flag('video_call_allow');
  return ok({
    result: true,
    message: '',
    voice_call_allow: me.voiceCallAllow,
    video_call_allow: me.videoCallAllow,
  });
});

export const settingCalls = [changePrivacy, readHiddenAges, changeHiddenAges, withdrawnMatches, changeCalls];
