/** How complete the profile is, in percent. */
import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';

import type { AdminReviewValue, EditedProfile } from './records';

/** Nobody younger is asked whether they drink or smoke. */
export const AdultAge = 20;

type Field = keyof EditedProfile;

const basicFields = ({ sex }: EditedProfile): Field[] => [
  'name',
  'age',
  'profAddress',
  'height',
  'visualTypeList',
  'profJob',
  'profFigure',
  'profBirthPlace',
  'profHaveChild',
  ...(sex === Gender.Man ? (['profAnnualIncome', 'profEducationalBackground'] as const) : []),
];

const otherFields = ({ sex, age }: EditedProfile): Field[] => [
  ...(sex === Gender.Man ? [] : (['dream'] as const)),
  'profRequestUntilMeet',
  'personalityList',
  'hobby',
  ...(age < AdultAge ? [] : (['profDrinkingHabit', 'profSmokingHabit'] as const)),
  'profHoliday',
  'dateArea',
];

const isReviewed = (value: unknown): value is AdminReviewValue =>
  typeof value === 'object' && value !== null && 'wasAccepted' in value;

/** Whether there is something to read; a text that was turned down doesn't count. */
export const isWritten = (text: AdminReviewValue | undefined): boolean =>
  Boolean(text?.value) && text?.status !== ReviewStatus.Rejected;

function isEntered(value: EditedProfile[Field]): boolean {
  if (isReviewed(value)) return isWritten(value);
  return Array.isArray(value) ? value.length > 0 : Boolean(value);
}

const percentage = (profile: EditedProfile | undefined, fieldsOf: (profile: EditedProfile) => Field[]) => {
  if (!profile) return 0;
  const fields = fieldsOf(profile);
  return Math.ceil((fields.filter((field) => isEntered(profile[field])).length * 100) / fields.length);
};

export const percentageEnteredBasicProfile = (profile?: EditedProfile) => percentage(profile, basicFields);
export const percentageEnteredOtherProfile = (profile?: EditedProfile) => percentage(profile, otherFields);
export const isAllEnteredBasicProfile = (profile?: EditedProfile) =>
  percentageEnteredBasicProfile(profile) >= 100;
export const isAllEnteredOtherProfile = (profile?: EditedProfile) =>
  percentageEnteredOtherProfile(profile) >= 100;
