/** Another member's profile, and what the service tells about them on request. "incomming" is its own spelling. */
import { z } from 'zod';

import { Gender } from '@/api/gender';
import { record } from '@/api/record';
import { ReviewStatus } from '@/api/reviewStatus';

import { ImageRole } from './imageRole';

const text = () => z.string().nullable();

/** Only raw photos and movies have these. */
const rawMedia = () => ({
  rawMediaId: z.number().optional(),
  isRawImage: z.boolean().optional(),
  isRawMovie: z.boolean().optional(),
  /** The viewer has opened it. */
  isRawMediaOpened: z.boolean().optional(),
});

export const ImageSchema = record('Image', () =>
  z.object({
    /** The photo's address. */
    key: z.string(),
    imageUrl: z.object({ uri: z.string() }),
    main: z.boolean(),
    imageRole: z.enum(ImageRole),
    sortOrder: z.number(),
    ...rawMedia(),
  }),
);
export type Image = z.infer<ReturnType<typeof ImageSchema.schema>>;

/** Where the files of a movie lie; which of them are filled depends on the review. */
export const MovieFiles = () =>
  z.object({
    value: z.string(),
    valueThumbnail: z.string(),
    /** What other members see. */
    wasAccepted: z.string(),
    wasAcceptedThumbnail: z.string(),
    wasRejected: z.string(),
    wasRejectedThumbnail: z.string(),
    wasReserve: z.string(),
    wasReserveThumbnail: z.string(),
    before: z.string(),
    beforeThumbnail: z.string(),
    status: z.enum(ReviewStatus),
    rejectedReason: text(),
    reserveReason: text(),
    confirmedAt: text(),
  });

export const ProfileMovieSchema = record('ViewedMovie', () =>
  z.object({
    id: z.number(),
    approvableStatus: z.enum(ReviewStatus),
    alreadyViewed: z.boolean().optional(),
    /** The viewer may watch it now. */
    viewable: z.boolean().optional(),
    movie: MovieFiles(),
    ...rawMedia(),
  }),
);
export type ProfileMovie = z.infer<ReturnType<typeof ProfileMovieSchema.schema>>;

/** An appeal tag, spelt as the service spells it. */
export const GenreSchema = record('AppealTag', () =>
  z.object({
    id: z.number(),
    name: z.string(),
    image: z.string(),
    need_points: z.number(),
    /** The viewer has opened it. */
    opened: z.boolean(),
  }),
);
export type Genre = z.infer<ReturnType<typeof GenreSchema.schema>>;

export const ProfileSchema = record('Profile', () =>
  z.object({
    userId: z.number(),
    name: z.string(),
    gender: z.enum(Gender),
    age: z.number(),
    city: text(),
    comment: text(),
    isVip: z.boolean(),
    /** The member shows the badge of the VIP plan. */
    isDisplayVipIcon: z.boolean(),
    isGold: z.boolean(),
    onlyGoldChargingMember: z.boolean(),
    /** Within the last month. */
    likeCount: z.number(),
    images: z.array(ImageSchema.schema()),
    movies: z.array(ProfileMovieSchema.schema()),
    rawImages: z.array(ImageSchema.schema()),
    rawMovies: z.array(ProfileMovieSchema.schema()),
    genre: z.array(GenreSchema.schema()).optional(),
    isOnline: z.boolean(),
    isPrivate: z.boolean(),
    selfIntroduction: text(),
    height: z.number().nullable(),
    bodyShape: text(),
    looksLikeList: z.array(z.string()),
    annualIncome: text(),
    incomeConfirmedAt: text(),
    selfConfirmedAt: text(),
    selfConfirmedByRawCameraAt: text(),
    occupation: text(),
    academicBackground: text(),
    hometown: text(),
    child: text(),
    futureDream: text(),
    requestsUntilYouMeet: text(),
    whereYouWantToGoForFirstDate: text(),
    personalityList: z.array(z.string()),
    whereYouOftenGo: text(),
    favoriteHobby: text(),
    alcohol: text(),
    cigarette: text(),
    holiday: text(),
    /** "Outgoing" is what the viewer did to this member, "incoming" what the member did to the viewer. */
    isFavorite: z.boolean(),
    isBlock: z.boolean(),
    incomingBlock: z.boolean(),
    /** Of the match, if there is one. */
    roomId: text(),
    hasIncomingLike: z.boolean(),
    hasOutgoingLike: z.boolean(),
    hasOutgoingSuperLike: z.boolean(),
    /** How many likes one like to this member costs. */
    likeRate: z.number(),
    pickedUpdataForFree: z.boolean(),
    isYellowcard: z.boolean(),
    isReadYellowcard: z.boolean(),
    isResearchFree: z.boolean(),
    currentSignInAt: text(),
    isNewUser: z.boolean(),
    /** Joined by commas. */
    dateArea: z.string(),
    profDateConvenientDay: z.array(z.string()).nullable(),
    profDateConvenientTime: text(),
    appointmentIncommingReviewPerYearCount: z.number(),
    appointmentIncommingFeedbackPerYearCount: z.number(),
    voiceCallAllow: z.boolean(),
    videoCallAllow: z.boolean(),
    /** A `SafetyCheckTerm`; nothing while the viewer holds none for this member. */
    safetyCheckReason: text(),
    isUserManager: z.boolean(),
    isFollowing: z.boolean().nullable(),
    canWatchMoviesForFree: z.boolean(),
    rawImageOrMovieAccepted: z.boolean(),
  }),
);
export type Profile = z.infer<ReturnType<typeof ProfileSchema.schema>>;

/** One category of a member's violations. */
export const SafetyCheck = record('SafetyCheck', () =>
  z.object({
    name: z.string(),
    user_violation_info_detail: z.array(z.object({ name: z.string(), count: z.number() })),
  }),
);
export type SafetyCheck = z.infer<ReturnType<typeof SafetyCheck.schema>>;

export const SafetyCheckApiResponse = record('SafetyCheckApiResponse', () =>
  z.object({
    result: z.literal(true),
    contents: z.array(SafetyCheck.schema()),
    /** When the viewer's access ends. */
    expireDateAt: text(),
  }),
);

/** One scale on which dates with the member were rated. */
export const FeedbackStatistic = record('FeedbackStatistic', () =>
  z.object({
    title: z.string(),
    contents: z.array(z.object({ id: z.number(), title: z.string(), content_value: z.number() })),
    value: z.number().nullable(),
  }),
);
export type FeedbackStatistic = z.infer<ReturnType<typeof FeedbackStatistic.schema>>;

export const FeedbackStatistics = record('FeedbackStatistics', () =>
  z.object({
    feedbackStatistic: z.array(FeedbackStatistic.schema()),
    expireDateAt: z.string().nullish(),
  }),
);
