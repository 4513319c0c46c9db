import { camel, parseRecord, wire, type Wire } from '@/api/record';
import { bodyOf, parseReply, type Reply } from '@/api/reply';

import { BannerImageSchema, MyProfileSchema, UnreadVisitorSchema, type BannerImage } from './records';

const list = (value: unknown): Wire[] => (Array.isArray(value) ? value.map(wire) : []);
/** The latest version of a reviewed text that passed; nothing when the reply lacks the text altogether. */
const accepted = (value: unknown) => wire(value).was_accepted;

const ownImage = (item: Wire) => {
  // A first photo still in review has no accepted address yet: the default avatar stands in for it.
  const uri = accepted(item.image) ?? '';
  return {
    isMain: item.main,
    key: uri,
    imageUrl: { uri, status: item.approvable_status },
    imageRole: item.image_role,
    sortOrder: item.sort_order,
  };
};

const ownMovie = (item: Wire) => ({ ...camel(item), movie: camel(item.movie) });

const ownGenre = (item: Wire) => {
  const genre = wire(item.genre);
  return { id: genre.id, name: genre.name, image: genre.image, need_points: genre.need_points, opened: true };
};

const boost = (status: unknown) => (status === null || status === undefined ? null : camel(status));

export const parseMyProfileResponse = (reply: Reply) =>
  parseReply(reply, MyProfileSchema, (body) => {
    const profile = wire(body.profile);
    return {
      ...camel(profile),
      comment: accepted(profile.tweet),
      isVip: profile.centurion_charging_member,
      isDisplayVipIcon: profile.centurion_badge_display,
      isYellowcard: profile.yellowcard,
      gender: profile.sex_enum,
      city: profile.prof_address,
      isOnline: profile.online,
      selfIntroduction: accepted(profile.comment),
      bodyShape: profile.prof_figure,
      looksLikeList: profile.visual_type_list,
      annualIncome: profile.prof_annual_income,
      occupation: profile.prof_job,
      academicBackground: profile.prof_educational_background,
      hometown: profile.prof_birth_place,
      child: profile.prof_have_child,
      futureDream: accepted(profile.dream),
      requestsUntilYouMeet: profile.prof_request_until_meet,
      whereYouWantToGoForFirstDate: accepted(profile.date_place),
      whereYouOftenGo: accepted(profile.good_place),
      favoriteHobby: accepted(profile.hobby),
      alcohol: profile.prof_drinking_habit,
      cigarette: profile.prof_smoking_habit,
      holiday: profile.prof_holiday,
      isPrivate: body.is_private,
      images: list(body.profile_images).map(ownImage),
      movies: list(body.profile_movies).map(ownMovie),
      rawImages: list(body.profile_raw_images).map(ownImage),
      rawMovies: list(body.profile_raw_movies).map(ownMovie),
      genre: Array.isArray(body.genres) ? list(body.genres).map(ownGenre) : undefined,
      noNormalChargingHistory: body.no_normal_charging_history,
      likeCount: body.within_month_incomming_relation_count,
      outcommingRelationsCount: body.outcomming_relations_count,
      videoCallAllow: body.video_call_allow,
      voiceCallAllow: body.voice_call_allow,
      boostStatus: boost(body.boost_status),
      createdAt: body.created_at,
      userRestrictionType: body.user_restriction_type,
    };
  });

export const parseBanner = (item: unknown): BannerImage | undefined =>
  parseRecord(BannerImageSchema, camel(item));

/** Drops the banners that can't be shown; the others stay. */
export const parseBannerResponse = (reply: Reply): BannerImage[] =>
  Object.values(wire(bodyOf(reply).banners))
    .map(parseBanner)
    .filter((banner) => banner !== undefined);

export const parseVisitorResponse = (reply: Reply) => parseReply(reply, UnreadVisitorSchema);
