import { z } from 'zod';

import { record } from '@/api/record';
import { ReviewStatus } from '@/api/reviewStatus';
import { ProfileMovieSchema } from '@/features/profileDetail/records';
import { Gender } from '@/api/gender';

const reviewStatus = () => z.enum(ReviewStatus);

export const ImageSchema = record('OwnImage', () =>
  z.object({
    isMain: z.boolean(),
    key: z.string(),
    imageUrl: z.object({ uri: z.string(), status: reviewStatus() }),
    imageRole: z.string(),
    sortOrder: z.number(),
  }),
);

export const GenreSchema = record('Genre', () =>
  z.object({
    id: z.number(),
    name: z.string(),
    image: z.string(),
    need_points: z.number(),
    opened: z.boolean(),
  }),
);

export const BoostStatusSchema = record('BoostStatus', () =>
  z.object({
    isSuperBoost: z.boolean(),
    isActive: z.boolean(),
    normalBoostRemainPercentage: z.number(),
    superBoostRemainSec: z.number(),
    displayedFinishModal: z.boolean(),
    progress: z.number(),
  }),
);

/** The signed-in member as the service reports them; of every reviewed text and picture only what was accepted. */
export const MyProfileSchema = record('MyProfile', () =>
  z.object({
    userId: z.number(),
    name: z.string(),
    selfConfirmedAt: z.string().nullable(),
    selfConfirmedByRawCameraAt: z.string().nullable(),
    currentSignInAt: z.string(),
    comment: z.string().nullable(),
    noChargingMember: z.boolean(),
    normalChargingMember: z.boolean(),
    onlyGoldChargingMember: z.boolean(),
    goldChargingMember: z.boolean(),
    premiumChargingMember: z.boolean(),
    quorelPlusMember: z.boolean(),
    isVip: z.boolean(),
    isDisplayVipIcon: z.boolean(),
    isYellowcard: z.boolean(),
    age: z.number(),
    gender: z.enum(Gender),
    isPrivate: z.boolean(),
    images: z.array(ImageSchema.schema()),
    movies: z.array(ProfileMovieSchema.schema()),
    rawImages: z.array(ImageSchema.schema()),
    rawMovies: z.array(ProfileMovieSchema.schema()),
    genre: z.array(GenreSchema.schema()).optional(),
    point: z.number(),
    remainRelationCount: z.number(),
    ageConfirmedAt: z.string().nullable(),
    noNormalChargingHistory: z.boolean(),
    likeCount: z.number(),
    city: z.string().nullable(),
    isOnline: z.boolean(),
    selfIntroduction: z.string().nullable(),
    height: z.number().nullable(),
    bodyShape: z.string().nullable(),
    looksLikeList: z.array(z.string()),
    annualIncome: z.string().nullable(),
    incomeConfirmedAt: z.string().nullable(),
    occupation: z.string().nullable(),
    academicBackground: z.string().nullable(),
    hometown: z.string().nullable(),
    child: z.string().nullable(),
    futureDream: z.string().nullable(),
    requestsUntilYouMeet: z.string().nullable(),
    whereYouWantToGoForFirstDate: z.string().nullable(),
    personalityList: z.array(z.string()),
    whereYouOftenGo: z.string().nullable(),
    favoriteHobby: z.string().nullable(),
    alcohol: z.string().nullable(),
    cigarette: z.string().nullable(),
    holiday: z.string().nullable(),
    coin: z.number(),
    cash: z.number(),
    dateArea: z.string(),
    profDateConvenientDay: z.array(z.string()).nullable(),
    profDateConvenientTime: z.string().nullable(),
    outcommingRelationsCount: z.number(),
    videoCallAllow: z.boolean(),
    voiceCallAllow: z.boolean(),
    boostStatus: BoostStatusSchema.schema().nullable(),
    createdAt: z.string(),
    userRestrictionType: z.string().nullable(),
  }),
);

export type MyProfile = z.infer<ReturnType<typeof MyProfileSchema.schema>>;

export const BannerImageSchema = record('BannerImage', () =>
  z.object({
    image: z.string().nullable(),
    text: z.string().nullable(),
    link: z.string().nullable(),
    sex: z.string().nullable(),
    ageCertification: z.string().nullable(),
    paymentType: z.string().nullable(),
    deviceType: z.string().nullable(),
    ageLimit: z.string().nullable(),
    useExternalBrowser: z.boolean(),
    pearUsersPermission: z.boolean(),
    disabledAutoRenew: z.boolean(),
    selfCertification: z.string().nullable(),
    friendInvitePermission: z.boolean(),
    paymentRemaining: z.number(),
    psStoreId: z.number(),
    paymentStatusSoFar: z.string().nullable(),
    registrationInflowSource: z.string().nullable(),
    sortOrder: z.number(),
  }),
);

export type BannerImage = z.infer<ReturnType<typeof BannerImageSchema.schema>>;

export const UnreadVisitorSchema = record('UnreadVisitor', () =>
  z.object({ result: z.boolean(), message: z.string(), unreadCount: z.number() }),
);
