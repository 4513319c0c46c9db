/*
 * Lays out the filter screen as a list of sections with their rows. `kinds` settles the control
 * and the choice rules of a row, `row` and `section` fill in complete records from short
 * arguments, and `searchFilterData` is put together once, when the module loads. Nothing is left
 * out here by sex or membership: the records only carry those conditions, and whoever reads the
 * list has to apply them.
 */
import { Gender } from '@/api/gender';
import { t } from '@/localization/translate';

import { ComponentsMode, SearchFilterOptionsId as Id, SexType } from './records';

/** The sex that sees a filter; it searches for the other one. */
export type Viewers = Gender | typeof SexType.All;

/**
 * The id is not unique across the list. Height and BodyShape each appear in a section for women
 * and in one for men, so finding a row by its id takes the sex as well.
 */
export interface SearchFilterItem {
  id: Id;
  itemName: string;
  renderType: ComponentsMode;
  /**
   * May be narrower than the section's `sexTypeGroup`: the basic profile is for all, but its
   * Height row is for women.
   */
  sexType: Viewers;
  /** Binds men only. */
  isOnlyForGoldMember: boolean;
  /** Whether at most one option may be chosen; null where there are no options. */
  isSingleOption: boolean | null;
  /**
   * Absent, not false, on rows without a range, so undefined has to count as no. The same holds
   * for `isOnlySelfConfirmed`, while `isOnlyForGoldMember` is set on every row.
   */
  isRangePicker?: boolean;
  /** For women whose identity has been confirmed. */
  isOnlySelfConfirmed?: boolean;
}

/**
 * PhotoGroup appears twice, once for each sex, so the id alone cannot serve as a key. Together
 * with `sexTypeGroup` it is unique.
 */
export interface SearchFilterSection {
  id: Id;
  /** The title; empty where there is none. */
  group: string;
  sexTypeGroup: Viewers;
  data: readonly SearchFilterItem[];
}

const { All } = SexType;
const { Woman, Man } = Gender;

/**
 * A range and a choice of several are both dropdowns with `isSingleOption` false, so only
 * `isRangePicker` tells them apart. These fields are spread into each row of the kind, so a change
 * here reaches all of them.
 */
const kinds = {
  toggle: { renderType: ComponentsMode.Toggle, isSingleOption: null },
  range: { renderType: ComponentsMode.Dropdown, isSingleOption: false, isRangePicker: true },
  anyOf: { renderType: ComponentsMode.Dropdown, isSingleOption: false },
  oneOf: { renderType: ComponentsMode.Dropdown, isSingleOption: true },
  freeWord: { renderType: ComponentsMode.Freewriting, isSingleOption: null },
} as const;

// Titles are looked up at each reading, so that they follow the language.
const row = (
  kind: keyof typeof kinds,
  id: Id,
  titleKey: string,
  sexType: Viewers = All,
  gate?: 'isOnlyForGoldMember' | 'isOnlySelfConfirmed',
): SearchFilterItem => ({
  id,
  // Spreading or otherwise copying a finished row reads this getter once and leaves a fixed
  // string, which would no longer follow the language. Pass the row itself on instead.
  get itemName() {
    return t(`searchFilter.${titleKey}`);
  },
  ...kinds[kind],
  sexType,
  isOnlyForGoldMember: false,
  ...(gate && { [gate]: true }),
});

const section = (
  id: Id,
  titleKey: string | undefined,
  sexTypeGroup: Viewers,
  data: readonly SearchFilterItem[],
): SearchFilterSection => ({
  id,
  // Without a title key nothing is looked up and the title is empty, as in the free word section.
  // The same warning about copies holds for this getter.
  get group() {
    return titleKey ? t(`searchFilter.${titleKey}`) : '';
  },
  sexTypeGroup,
  data,
});

/** All that members can search by, in the order in which the filter screen shows it. */
export const searchFilterData: readonly SearchFilterSection[] = [
  section(Id.Freeword, undefined, All, [
    row('freeWord', Id.FreeWriting, 'otherProfile.FreeWriting', All, 'isOnlyForGoldMember'),
  ]),
  section(Id.PhotoGroup, 'photo.GroupName', Woman, [
    row('toggle', Id.MainPhotoRegistered, 'photo.MainPhotoRegistered', Woman),
    row('toggle', Id.SubPhotoRegistered, 'photo.SubPhotoRegistered', Woman),
  ]),
  section(Id.PhotoGroup, 'photo.GroupNameWithMovie', Man, [
    row('toggle', Id.MainPhotoRegistered, 'photo.MainPhotoRegistered', Man),
    row('toggle', Id.SubPhotoRegistered, 'photo.SubPhotoRegistered', Man),
    row('toggle', Id.RawMediaRegistered, 'photo.RawMedia', Man),
    row('toggle', Id.MovieRegistered, 'photo.MovieRegistered', Man),
  ]),
  section(Id.BasicProfileGroup, 'basicProfile.GroupName', All, [
    row('range', Id.Age, 'basicProfile.Age'),
    row('anyOf', Id.LivesIn, 'basicProfile.LivesIn'),
    row('range', Id.Height, 'basicProfile.Height', Woman),
    row('anyOf', Id.BodyShape, 'basicProfile.BodyShape', Woman),
    row('anyOf', Id.AnnualIncome, 'basicProfile.AnnualIncome', Woman),
    row('anyOf', Id.Occupation, 'basicProfile.Occupation'),
    row('anyOf', Id.AcademicBackground, 'basicProfile.AcademicBackground'),
    row('anyOf', Id.Hometown, 'basicProfile.Hometown'),
    row('anyOf', Id.Children, 'basicProfile.Children'),
  ]),
  section(Id.AppearanceGroup, 'appearance.GroupName', Man, [
    row('range', Id.Height, 'basicProfile.Height', Man),
    row('anyOf', Id.BodyShape, 'basicProfile.BodyShape', Man),
    row('anyOf', Id.TypeOfAppearance, 'appearance.TypeOfAppearance', Man),
  ]),
  section(Id.RequestsUntilYouMeetGroup, 'requestsUntilYouMeet.GroupName', All, [
    row('anyOf', Id.DateArea, 'requestsUntilYouMeet.DateArea'),
    row('anyOf', Id.DateConvenientDay, 'requestsUntilYouMeet.DateConvenientDay'),
    row('anyOf', Id.DateConvenientTime, 'requestsUntilYouMeet.DateConvenientTime'),
    row('anyOf', Id.RequestsUntilYouMeet, 'requestsUntilYouMeet.RequestsUntilYouMeet'),
  ]),
  section(Id.PersonalityPrivateGroup, 'personality.GroupName', All, [
    row('anyOf', Id.Personality, 'personality.Personality'),
    row('anyOf', Id.Alcohol, 'personality.Alcohol'),
    row('anyOf', Id.Cigarette, 'personality.Cigarette'),
    row('anyOf', Id.Holiday, 'personality.Holiday'),
  ]),
  section(Id.OtherProfileGroup, 'otherProfile.GroupName', All, [
    row('toggle', Id.FavoriteHobbyRegistered, 'otherProfile.FavoriteHobbyRegistered'),
    row('toggle', Id.FutureDreamRegistered, 'otherProfile.FutureDreamRegistered', Man),
  ]),
  section(Id.StatusGroup, 'status.GroupName', All, [
    row('toggle', Id.ProofOfAnnualIncome, 'status.ProofOfAnnualIncome', Woman),
    row('toggle', Id.IdChecked, 'status.IdChecked', Woman, 'isOnlySelfConfirmed'),
    row('toggle', Id.OnlineOrNot, 'status.OnlineOrNot'),
    row('toggle', Id.RegisteredWithin3days, 'status.RegisteredWithin3days', All, 'isOnlyForGoldMember'),
    row('oneOf', Id.LastLogin, 'status.LastLogin', All, 'isOnlyForGoldMember'),
  ]),
];
