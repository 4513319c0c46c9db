/*
 * Answers the calls a client makes when it starts or comes back: one reply gathers the world's
 * switches and two fields of the member, while the others change what that reply says next time or
 * store a push token. Reading the news clears the flag that the foreground reply passes on, and
 * agreeing to a text turns off the switch that forces it. The switches belong to the world and not
 * to the member, so one member's agreement counts for everyone in that world.
 */
import { memberCall } from '../../core/call.ts';
import { done, ok } from '../../core/reply.ts';
import { loginBonusPath } from '../../pages/memberPictures.ts';
import { listedMember } from '../../records/listedMember.ts';

/** What the service tells the client at each return to the foreground. */
interface ForegroundReply {
  result: true;
  message: string;
  /**
   * The image is null whenever give_bonus is false, as both follow the same switch.
   */
  daily_login: { give_bonus: boolean; image: string | null };
  force_version_up: boolean;
  force_privacy_policy: boolean;
  force_privacy_policy_date: string;
  force_terms_of_service: boolean;
  force_terms_of_service_date: string;
  pear: boolean;
  unlimited_free_relation_status: boolean;
  news_flash: boolean;
  visitor_user_list_modal_display: boolean;
  daily_pickup: boolean;
  feature_flags: { name: string; enabled: boolean }[];
  /**
   * The switch turned around: with dailyLikes on, this is false.
   */
  done_daily_like_recommend: boolean;
  user_restriction_type: string | null;
}

const foreground = memberCall(
  'POST',
  '/v2/users/foreground_validate_handler',
  'query',
  ({ world, me, origin }) => {
    const { switches } = world;
    return ok<ForegroundReply>({
      result: true,
      message: '',
      daily_login: {
        give_bonus: switches.loginBonus,
        image: switches.loginBonus ? origin + loginBonusPath : null,
      },
      force_version_up: switches.forceVersionUp,
      force_privacy_policy: switches.forcePrivacyPolicy,
      force_privacy_policy_date: '2026-12-01',
      force_terms_of_service: switches.forceTermsOfService,
      force_terms_of_service_date: '2026-12-01',
      pear: switches.pear,
      unlimited_free_relation_status: switches.unlimitedFreeLikes,
      news_flash: me.hasNews,
      visitor_user_list_modal_display: switches.visitorModal,
      daily_pickup: switches.dailyPickup,
      feature_flags: switches.featureFlags,
      done_daily_like_recommend: !switches.dailyLikes,
      user_restriction_type: me.restriction,
    });
  },
);

const newsFlash = memberCall('GET', '/v1/users/news_flash', 'query', ({ world, me, origin }) => {
  // Cleared before the like is looked up, so the flag goes even when the answer turns out to hold
  // no news.
  me.hasNews = false;
  // Takes the last entry that likesTo gives. Without a like, or without an account for its sender,
  // `from` is falsy and the response is an empty list.
  const first = world.bonds.likesTo(me.id).at(-1);
  const from = first && world.account(first.from);
  return ok({
    result: true,
    message: '',
    response: from ? [{ id: 1, news_type: 'got_first_like', profile: listedMember(from, origin) }] : [],
  });
});

const agreePrivacy = memberCall(
  'PATCH',
  '/v1/users/update_privacy_policy_confirmed_at',
  'query',
  ({ world }) => {
    world.switches.forcePrivacyPolicy = false;
    return done();
  },
);

const agreeTerms = memberCall(
  'PATCH',
  '/v1/users/update_terms_of_service_confirmed_at',
  'query',
  ({ world }) => {
    world.switches.forceTermsOfService = false;
    return done();
  },
);

const deviceToken = memberCall('POST', '/v1/users/update_device_token', 'query', ({ body, me }) => {
  // An empty first field gives way to the second. With both empty, an empty text replaces the
  // token held so far.
  me.deviceToken = body.text('device_token') || body.text('device_token_android');
  return done();
});

/** The second address under which a client hands in its push token. */
const savedDeviceToken = memberCall('POST', '/v1/users/save_device_token', 'query', ({ body, me }) => {
  me.deviceToken = body.text('device_token') || body.text('device_token_android');
  return done();
});

/**
 * Lets the member in by a token from either place and keeps nothing of what is sent.
 */
const versionInfo = memberCall('POST', '/v1/users/post_version_info', 'query or body', () => done());

export const startCalls = [
  foreground,
  newsFlash,
  agreePrivacy,
  agreeTerms,
  deviceToken,
  savedDeviceToken,
  versionInfo,
];
