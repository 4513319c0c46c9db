import type { AxiosResponse } from 'axios';

import { wire, type Wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';

import {
  BannerImageSchema,
  MyProfileSchema,
  UnreadVisitorSchema,
  type BannerImage,
  type MyProfile,
  type UnreadVisitor,
} from './records';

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

const ownMovie = (item: Wire) => {
  const movie = wire(item.movie);
  return {
    id: item.id,
    approvableStatus: item.approvable_status,
    movie: {
      value: movie.value,
      valueThumbnail: movie.value_thumbnail,
      wasAccepted: movie.was_accepted,
      wasAcceptedThumbnail: movie.was_accepted_thumbnail,
      wasRejected: movie.was_rejected,
      wasRejectedThumbnail: movie.was_rejected_thumbnail,
      wasReserve: movie.was_reserve,
      wasReserveThumbnail: movie.was_reserve_thumbnail,
      before: movie.before,
      beforeThumbnail: movie.before_thumbnail,
    },
    status: item.status,
    rejectedReason: item.rejected_reason,
    reserveReason: item.reserve_reason,
    confirmedAt: item.confirmed_at,
  };
};

const ownGenre = (item: Wire) => {
  const genre = wire(item.genre);
  return { id: genre.id, name: genre.name, image: genre.image, need_points: genre.need_points, opened: true };
};

const boost = (status: unknown) => {
  if (status === null || status === undefined) return null;
  const item = wire(status);
  return {
    isSuperBoost: item.is_super_boost,
    isActive: item.is_active,
    normalBoostRemainPercentage: item.normal_boost_remain_percentage,
    superBoostRemainSec: item.super_boost_remain_sec,
    displayedFinishModal: item.displayed_finish_modal,
    progress: item.progress,
  };
};

export function parseMyProfileResponse({
  data,
}: Pick<AxiosResponse<unknown>, 'data'>): MyProfile | undefined {
  const body = wire(data);
  const profile = wire(body.profile);
  return parseRecord(MyProfileSchema, {
    userId: profile.user_id,
    name: profile.name,
    selfConfirmedAt: profile.self_confirmed_at,
    selfConfirmedByRawCameraAt: profile.self_confirmed_by_raw_camera_at,
    currentSignInAt: profile.current_sign_in_at,
    comment: accepted(profile.tweet),
    noChargingMember: profile.no_charging_member,
    normalChargingMember: profile.normal_charging_member,
    onlyGoldChargingMember: profile.only_gold_charging_member,
    goldChargingMember: profile.gold_charging_member,
    premiumChargingMember: profile.premium_charging_member,
    quorelPlusMember: profile.quorel_plus_member,
    isVip: profile.centurion_charging_member,
    isDisplayVipIcon: profile.centurion_badge_display,
    isYellowcard: profile.yellowcard,
    age: profile.age,
    gender: profile.sex_enum,
    isPrivate: body.is_private,
    images: list(body.profile_images).map(ownImage),
    movies: list(body.profile_movies).map(ownMovie),
    rawImages: list(body.profile_raw_images).map(ownImage),
    rawMovies: list(body.profile_raw_movies).map(ownMovie),
    genre: Array.isArray(body.genres) ? list(body.genres).map(ownGenre) : undefined,
    point: profile.point,
    remainRelationCount: profile.remain_relation_count,
    ageConfirmedAt: profile.age_confirmed_at,
    noNormalChargingHistory: body.no_normal_charging_history,
    likeCount: body.within_month_incomming_relation_count,
    city: profile.prof_address,
    isOnline: profile.online,
    selfIntroduction: accepted(profile.comment),
    height: profile.height,
    bodyShape: profile.prof_figure,
    looksLikeList: profile.visual_type_list,
    annualIncome: profile.prof_annual_income,
    incomeConfirmedAt: profile.income_confirmed_at,
    occupation: profile.prof_job,
    academicBackground: profile.prof_educational_background,
    hometown: profile.prof_birth_place,
    child: profile.prof_have_child,
    futureDream: accepted(profile.dream),
    requestsUntilYouMeet: profile.prof_request_until_meet,
    whereYouWantToGoForFirstDate: accepted(profile.date_place),
    personalityList: profile.personality_list,
    whereYouOftenGo: accepted(profile.good_place),
    favoriteHobby: accepted(profile.hobby),
    alcohol: profile.prof_drinking_habit,
    cigarette: profile.prof_smoking_habit,
    holiday: profile.prof_holiday,
    coin: profile.coin,
    cash: profile.cash,
    dateArea: profile.date_area,
    profDateConvenientDay: profile.prof_date_convenient_day,
    profDateConvenientTime: profile.prof_date_convenient_time,
    outcommingRelationsCount: body.outcomming_relations_count,
    videoCallAllow: body.video_call_allow,
    voiceCallAllow: body.voice_call_allow,
    boostStatus: boost(body.boost_status),
    createdAt: body.created_at,
    userRestrictionType: body.user_restriction_type,
  });
}

export const parseBanner = (item: unknown): BannerImage | undefined => {
  const banner = wire(item);
  return parseRecord(BannerImageSchema, {
    image: banner.image,
    text: banner.text,
    link: banner.link,
    sex: banner.sex,
    ageCertification: banner.age_certification,
    paymentType: banner.payment_type,
    deviceType: banner.device_type,
    ageLimit: banner.age_limit,
    useExternalBrowser: banner.use_external_browser,
    pearUsersPermission: banner.pear_users_permission,
    disabledAutoRenew: banner.disabled_auto_renew,
    selfCertification: banner.self_certification,
    friendInvitePermission: banner.friend_invite_permission,
    paymentRemaining: banner.payment_remaining,
    psStoreId: banner.ps_store_id,
    paymentStatusSoFar: banner.payment_status_so_far,
    registrationInflowSource: banner.registration_inflow_source,
    sortOrder: banner.sort_order,
  });
};

/** Drops the banners that can't be shown; the others stay. */
export function parseBannerResponse({
  data,
}: Pick<AxiosResponse<unknown>, 'data'>): BannerImage[] | undefined {
  if (!data) return undefined;
  return Object.values(wire(wire(data).banners))
    .map(parseBanner)
    .filter((banner) => banner !== undefined);
}

export function parseVisitorResponse({
  data,
}: Pick<AxiosResponse<unknown>, 'data'>): UnreadVisitor | undefined {
  const body = wire(data);
  return parseRecord(UnreadVisitorSchema, {
    result: body.result,
    message: body.message,
    unreadCount: body.unread_count,
  });
}
