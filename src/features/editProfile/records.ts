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

/** One choice of an item, as the service lists it; the area picker knows only the id. */
export interface ProfileItemChoice {
  id: number;
  name: string;
  enabled?: boolean;
  non_select?: boolean;
  sort_order?: number;
  isSelected?: boolean;
}

/** The own profile as its owner sees it while editing. */
export const ProfileSchema = record('EditedProfile', () =>
  z.object({
    age: z.number(),
    /** "YYYY-MM-DD" */
    birthday: z.string(),
    ageConfirmedAt: z.string().nullish(),
  }),
);
export type EditedProfile = z.infer<ReturnType<typeof ProfileSchema.schema>>;
