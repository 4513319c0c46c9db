/** Every filter and group of filters; the values are the keys of the filter sets and of the masters. */
export const SearchFilterOptionsId = {
  Freeword: 'Freeword',
  PhotoGroup: 'PhotoGroup',
  MainPhotoRegistered: 'profileImagesCountPresent',
  SubPhotoRegistered: 'profileSubImagesCountPresent',
  MovieRegistered: 'profileMoviesCountPresent',
  RawMediaRegistered: 'profileRawMediaCountPresent',
  BasicProfileGroup: 'BasicProfileGroup',
  Age: 'age',
  LivesIn: 'prefecture',
  Height: 'height',
  BodyShape: 'figure',
  AnnualIncome: 'annual_income',
  Occupation: 'job',
  AcademicBackground: 'education_background',
  Hometown: 'user_profile_prof_birth_place_id_in',
  Children: 'have_child',
  AppearanceGroup: 'Appearance',
  TypeOfAppearance: 'visual_type',
  Blood: 'blood',
  PersonalityPrivateGroup: 'PersonalityPrivateGroup',
  Personality: 'personality',
  Alcohol: 'drinking_habit',
  Cigarette: 'smoking_habit',
  Holiday: 'holiday',
  RequestsUntilYouMeetGroup: 'RequestsUntilYouMeet',
  RequestsUntilYouMeet: 'request_until_meet',
  DateArea: 'date_area',
  OtherProfileGroup: 'OtherProfileGroup',
  FavoriteHobbyRegistered: 'userProfileHobbyPresent',
  FutureDreamRegistered: 'userProfileDreamPresent',
  FreeWriting: 'freewordCont',
  StatusGroup: 'StatusGroup',
  ProofOfAnnualIncome: 'incomeCertificationTrue',
  IdChecked: 'selfCertificationTrue',
  OnlineOrNot: 'onlineTrue',
  RegisteredWithin3days: 'justStartedTrue',
  LastLogin: 'last_login',
  MeetUpDate: 'meetUpDate',
  Schedule: 'Schedule',
  DateConvenientDay: 'date_convenient_day',
  DateConvenientTime: 'date_convenient_time',
} as const;
export type SearchFilterOptionsId = (typeof SearchFilterOptionsId)[keyof typeof SearchFilterOptionsId];

/** On exactly when present. */
export interface ToggleFilter {
  isSelected: boolean;
}
/** The chosen options by id; the names are kept so that summaries need no masters. */
export type ListFilter = Readonly<Record<string, { isSelected: boolean; name: string }>>;
export interface RangeFilter {
  from: string;
  to: string;
}
export interface FreeWordFilter {
  text: string;
}
export type FilterEntry = ToggleFilter | ListFilter | RangeFilter | FreeWordFilter;

/** What a member searches for: each filter that is on, with its choice. */
export type SearchFilterSet = Readonly<Partial<Record<SearchFilterOptionsId, FilterEntry>>>;

/** How the filter screen draws a filter. */
export const ComponentsMode = {
  Toggle: 'Toggle',
  Dropdown: 'Dropdown',
  Freewriting: 'Freewriting',
  ListFooter: 'ListFooter',
} as const;
export type ComponentsMode = (typeof ComponentsMode)[keyof typeof ComponentsMode];

/** Marks what both sexes see; anything else carries the `Gender` that sees it. */
export const SexType = { All: 0 } as const;
