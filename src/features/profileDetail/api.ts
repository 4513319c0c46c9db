/*
 * Makes the requests of the profile detail and turns the replies into the client's records. The
 * request functions hand a path and fields to `memberRequest`, and each parser takes the `Reply`
 * to one of them. On the way a profile's fields get the client's names, and a schema then decides
 * whether the result can be used. A gap is either filled with an empty list or a default, or left
 * for the schema to refuse, depending on the field.
 */
import { UnparsedGeneralProfileRecord } from '@/api/profileRecords';
import { camel, wire, type Wire } from '@/api/record';
import { bodyOf, parseReply, parseRows, requireSuccess, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { fetchProfileRequested } from './actions';
import type { RawCameraType } from './rawCameraType';
import { FeedbackStatistics, ProfileSchema, SafetyCheckApiResponse } from './records';
import type { SafetyCheckTerm } from './safetyCheckTerm';

/**
 * Derived from the action creator, so that renaming a field there shows up here as a type error.
 */
type ProfileRequest = Pick<ReturnType<typeof fetchProfileRequested>, 'userId' | 'isBulletinBoards'>;

/** Whoever shows a profile says there that it couldn't be had. */
export const getProfile = ({ userId, isBulletinBoards, example }: ProfileRequest & { example?: boolean }) =>
  memberRequest({
    path: `/v2/users/${userId}/profile`,
    query: {
      request_from: isBulletinBoards ? 'bulletin_boards' : undefined,
      example: example ? 1 : undefined,
    },
    quiet: true,
  });

/**
 * The reply belongs to `parseRecommendedTargetUsers`, which treats a missing list as an empty one.
 */
export const getRecommendedTargetUsers = (userId: number) =>
  memberRequest({ path: '/v1/users/recommends', query: { target_user_id: userId, recommend_type: 0 } });

/**
 * The method is named because a request with `multipart` fields otherwise goes out as a POST.
 */
export const putSafetyCheck = (userId: number, reason: SafetyCheckTerm) =>
  memberRequest({
    path: '/v1/users/safety_check_infos',
    method: 'put',
    multipart: { target_user_id: userId, reason },
    quiet: true,
  });

/**
 * The term that the member gets with the statistics isn't sent. It stays in the client, in the
 * action's `reason`.
 */
export const postFeedbackStatistics = (userId: number) =>
  memberRequest({
    path: '/v1/users/feedback/statistics',
    multipart: { target_user_id: userId },
    quiet: true,
  });

/**
 * Only the medium is named, not its owner: a video with the id 5 goes out as `media_type` "movie"
 * and `media_id` "5".
 */
export const postOpenRawMedia = (mediaType: RawCameraType, mediaId: number) =>
  memberRequest({
    path: '/v1/users/me/profile/images/open_raw_media',
    multipart: { media_type: mediaType, media_id: mediaId },
  });

/** Lists that the service may leave out. */
const list = (value: unknown): Wire[] => (Array.isArray(value) ? value.map(wire) : []);

/**
 * The address serves twice: "/1.jpg" becomes both the `key` and the `uri`.
 */
const parseProfileImage = (item: Wire) => ({
  key: item.image_opp_profile,
  imageUrl: { uri: item.image_opp_profile },
  main: item.main,
  imageRole: item.image_role,
  sortOrder: item.sort_order,
});

/**
 * The order matters: the converted `movie` has to replace the one that the spread brings.
 */
const parseProfileMovie = (item: Wire) => ({ ...camel(item), movie: camel(item.movie) });

/**
 * `rawMediaId` is the id that `openRawMediaRequested` needs as its `mediaId`.
 */
const rawMedium = (item: Wire) => ({
  rawMediaId: item.id,
  // Without the mark nobody knows whether the member may see it.
  isRawMediaOpened: item.opened ?? null,
});

/**
 * The mapping may produce values that the schema refuses, and then the whole reply counts as a
 * failure. Missing photos stay `undefined` for that reason, and so does a missing opened mark stay
 * null, while missing movies become an empty list.
 */
export const parseProfileResponse = (reply: Reply) =>
  parseReply(reply, ProfileSchema, (body) => {
    // The member's own details are nested in here. Likes, blocks and the room id stand at the top
    // level of `body`.
    const profile = wire(body.profile);
    // The spread comes first so that the fields named below win over it. Beware of `comment`: it
    // holds the short tweet, while the service's `comment_opp_profile` becomes `selfIntroduction`.
    // A like or super like that is still pending already counts as sent.
    return {
      ...camel(profile),
      gender: profile.sex_enum,
      city: profile.prof_address,
      comment: profile.tweet_opp_profile,
      isVip: profile.centurion_charging_member,
      isDisplayVipIcon: profile.centurion_badge_display,
      isGold: profile.gold_charging_member,
      likeCount: body.within_month_incomming_relation_count,
      images: Array.isArray(body.profile_images)
        ? list(body.profile_images).map(parseProfileImage)
        : undefined,
      movies: list(body.profile_movies).map(parseProfileMovie),
      rawImages: list(body.profile_raw_images).map((item) => ({
        ...parseProfileImage(item),
        ...rawMedium(item),
        isRawImage: true,
      })),
      rawMovies: list(body.profile_raw_movies).map((item) => ({
        ...parseProfileMovie(item),
        ...rawMedium(item),
        isRawMovie: true,
      })),
      genre: body.genre,
      isOnline: profile.online,
      isPrivate: body.is_private,
      selfIntroduction: profile.comment_opp_profile,
      bodyShape: profile.prof_figure,
      looksLikeList: profile.visual_type_list,
      annualIncome: profile.prof_annual_income,
      occupation: profile.prof_job,
      academicBackground: profile.prof_educational_background,
      hometown: profile.prof_birth_place,
      child: profile.prof_have_child,
      futureDream: profile.dream_opp_profile,
      requestsUntilYouMeet: profile.prof_request_until_meet,
      whereYouWantToGoForFirstDate: profile.date_place_opp_profile,
      whereYouOftenGo: profile.good_place_opp_profile,
      favoriteHobby: profile.hobby_opp_profile,
      alcohol: profile.prof_drinking_habit,
      cigarette: profile.prof_smoking_habit,
      holiday: profile.prof_holiday,
      isFavorite: body.outcomming_favorite,
      isBlock: body.outcomming_block,
      incomingBlock: body.incomming_block,
      roomId: body.room_id,
      hasIncomingLike: body.incomming_relation,
      hasOutgoingLike: Boolean(body.outcomming_relation || body.outcomming_pending_relation),
      hasOutgoingSuperLike: Boolean(
        body.outcomming_relation_super_like || body.outcomming_pending_relation_super_like,
      ),
      likeRate: body.relation_point,
      pickedUpdataForFree: body.free_scouter,
      isYellowcard: profile.yellowcard,
      isReadYellowcard: profile.read_yellowcard,
      isResearchFree: body.free_research,
      isNewUser: profile.just_started,
      appointmentIncommingReviewPerYearCount: body.appointment_incomming_review_per_year_count,
      appointmentIncommingFeedbackPerYearCount: body.appointment_incomming_feedback_per_year_count,
      voiceCallAllow: body.voice_call_allow,
      videoCallAllow: body.video_call_allow,
      safetyCheckReason: body.safety_check_reason,
      isUserManager: body.user_manager === undefined ? false : body.user_manager,
      isFollowing: body.is_following,
      canWatchMoviesForFree: body.can_watch_movies_for_free,
      rawImageOrMovieAccepted: body.raw_image_or_movie_accepted,
    };
  });

/** A reply without the list says that there is nobody to recommend: asking again brings no more. */
export const parseRecommendedTargetUsers = (reply: Reply) =>
  Array.isArray(bodyOf(reply).profiles)
    ? parseRows(reply, 'profiles', UnparsedGeneralProfileRecord, ({ profile }) => profile).rows
    : [];

/**
 * There is no mapping here, so the schema has to accept the service's own field names.
 */
export const parseSafetyCheck = (reply: Reply) => parseReply(reply, SafetyCheckApiResponse);

export const parseFeedbackStatistic = (reply: Reply) => {
  // Comes before the parsing because a refusal can arrive with a status of success, as `result:
  // false` and a message, without any `contents` to map.
  requireSuccess(reply);
  return parseReply(reply, FeedbackStatistics, (body) => ({
    feedbackStatistic: body.contents,
    expireDateAt: body.expire_date_at,
  }));
};
