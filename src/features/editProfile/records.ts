import { z } from 'zod';

import { record } from '@/api/record';

/** The items of the own profile that can be edited. */
export const SelectProfileItemType = {
  NickName: 'NickName',
  Age: 'Age',
  LivesIn: 'LivesIn',
  Height: 'Height',
  BodyShape: 'BodyShape',
  VisualType: 'VisualType',
  AnnualIncome: 'AnnualIncome',
  Occupation: 'Occupation',
  AcademicBackground: 'AcademicBackground',
  Hometown: 'Hometown',
  Children: 'Children',
  Personality: 'Personality',
  RequestUntilMeet: 'RequestUntilMeet',
  Dream: 'Dream',
  Hobby: 'Hobby',
  DrinkingHabit: 'DrinkingHabit',
  SmokingHabit: 'SmokingHabit',
  Holiday: 'Holiday',
  DateArea: 'DateArea',
  DateConvenientDay: 'DateConvenientDay',
  DateConvenientTime: 'DateConvenientTime',
} as const;
export type SelectProfileItemType = (typeof SelectProfileItemType)[keyof typeof SelectProfileItemType];

/** One choice of an item, as the service lists it; the area picker knows only id and name. */
export const ProfileItemChoice = record('ProfileItemChoice', () =>
  z.object({
    id: z.number(),
    name: z.string(),
    enabled: z.boolean().optional(),
    non_select: z.boolean().optional(),
    sort_order: z.number().nullish(),
    isSelected: z.boolean().optional(),
  }),
);
export type ProfileItemChoice = z.infer<ReturnType<typeof ProfileItemChoice.schema>>;

/** What the service's staff review before others see it: a text, or a picture's address. */
const Reviewed = () =>
  z.object({
    /** What the member sent last. */
    value: z.string(),
    wasAccepted: z.string(),
    wasRejected: z.string(),
    /** A `ReviewStatus`. */
    status: z.string(),
    confirmedAt: z.string().nullable(),
  });
export const AdminReviewValueSchema = record('AdminReviewValue', Reviewed);
export type AdminReviewValue = z.infer<ReturnType<typeof Reviewed>>;

export const ProfileImageSchema = record('ProfileImage', () =>
  z.object({
    id: z.number(),
    approvableStatus: z.string(),
    image: Reviewed(),
    imageMyPage: z.string(),
    imageOppProfile: z.string(),
    main: z.boolean(),
    /** The place by which the service knows it. */
    sortOrder: z.number(),
    /** Who may see it. */
    imageRole: z.string(),
  }),
);
export type ProfileImage = z.infer<ReturnType<typeof ProfileImageSchema.schema>>;

/** A tag that the member shows. */
export const GenreSchema = record('EditedGenre', () =>
  z.object({ id: z.number(), name: z.string(), image: z.string() }),
);

const chosen = () => z.string().nullish();
const names = () => z.array(z.string()).optional();

/**
 * The own profile as its owner sees it while editing, with what is still under review. What was chosen from a list
 * stands here by name. It is whole or not at all: a picture left out would be replaced by the next one sent.
 */
export const ProfileSchema = record('EditedProfile', () =>
  z.object({
    name: z.string(),
    sex: z.string(),
    /** "YYYY-MM-DD" */
    birthday: z.string(),
    isBirthdayUpdatedAt: z.boolean(),
    age: z.number(),
    ageConfirmedAt: z.string().nullish(),
    profAddress: chosen(),
    profBirthPlace: chosen(),
    height: z.number().nullish(),
    profJob: chosen(),
    profAnnualIncome: chosen(),
    profDrinkingHabit: chosen(),
    profFigure: chosen(),
    profFirstDateCost: chosen(),
    profHaveChild: chosen(),
    profHoliday: chosen(),
    profMarriage: chosen(),
    personalityList: names(),
    visualTypeList: names(),
    profRequestUntilMeet: chosen(),
    profSmokingHabit: chosen(),
    profEducationalBackground: chosen(),
    dream: Reviewed(),
    schoolName: Reviewed(),
    jobName: Reviewed(),
    hobby: Reviewed(),
    tweet: Reviewed(),
    comment: Reviewed(),
    goodPlace: Reviewed(),
    datePlace: Reviewed(),
    profileImages: z.array(ProfileImageSchema.schema()),
    profileRawImages: z.array(ProfileImageSchema.schema()),
    /** Names joined by commas. */
    dateArea: z.string().optional(),
    profDateConvenientDay: z.array(z.string()).nullish(),
    profDateConvenientTime: chosen(),
    genres: z.array(GenreSchema.schema()).optional(),
  }),
);
export type EditedProfile = z.infer<ReturnType<typeof ProfileSchema.schema>>;
