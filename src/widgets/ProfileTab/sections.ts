import { Gender } from '@/api/gender';
import type { Profile } from '@/features/profileDetail/records';
import { t } from '@/localization/translate';

/** Members tell it in their own profile and show it in others'. */
export type ToldProfile = Partial<
  Pick<
    Profile,
    | 'gender'
    | 'selfIntroduction'
    | 'height'
    | 'bodyShape'
    | 'looksLikeList'
    | 'annualIncome'
    | 'incomeConfirmedAt'
    | 'occupation'
    | 'academicBackground'
    | 'hometown'
    | 'child'
    | 'futureDream'
    | 'requestsUntilYouMeet'
    | 'dateArea'
    | 'profDateConvenientDay'
    | 'profDateConvenientTime'
    | 'personalityList'
    | 'favoriteHobby'
    | 'alcohol'
    | 'cigarette'
    | 'holiday'
    | 'genre'
  >
>;

export interface Row {
  label: string;
  value: string;
  /** The service has seen the papers. */
  isProved?: boolean;
}

export interface Section {
  title: string;
  /** Either a text of the member's own, or rows. */
  text?: string;
  rows?: Row[];
}

const text = (key: string, params?: Record<string, string | number>) =>
  t(`profileDetail.profile.${key}`, params);

const section = (title: string, content: Omit<Section, 'title'>): Section[] =>
  content.text || content.rows?.length ? [{ title: text(`titles.${title}`), ...content }] : [];

const row = (label: string, value: string | null | undefined, isProved?: boolean): Row[] =>
  value ? [{ label: text(`subTitles.${label}`), value, isProved }] : [];

const joined = (values: readonly string[] | null | undefined, separator = text('Separator')) =>
  values?.join(separator);

/** What stands above and below the appeal tags. Official accounts only introduce themselves. */
export function sectionsOf(profile: ToldProfile, isOfficial = false): { above: Section[]; below: Section[] } {
  const introduction = section('SelfIntroduction', { text: profile.selfIntroduction ?? undefined });
  if (isOfficial) return { above: introduction, below: [] };

  const { height, dateArea, requestsUntilYouMeet, gender } = profile;
  const figure = [
    ...row('Height', height ? text('values.Height', { height }) : undefined),
    ...row('BodyShape', profile.bodyShape),
  ];
  // Women tell how they look; of men it is one thing among others.
  const isMan = gender === Gender.Man;
  const appearance = isMan ? [] : [...figure, ...row('LooksLike', joined(profile.looksLikeList))];

  return {
    above: [
      ...introduction,
      ...section('Appearance', { rows: appearance }),
      ...section('BasicProfile', {
        rows: [
          ...(isMan ? figure : []),
          ...row('AnnualIncome', profile.annualIncome, Boolean(profile.incomeConfirmedAt)),
          ...row('Occupation', profile.occupation),
          ...row('AcademicBackground', profile.academicBackground),
          ...row('Hometown', profile.hometown),
          ...row('Children', profile.child),
        ],
      }),
    ],
    below: [
      ...section('FutureDream', { text: profile.futureDream ?? undefined }),
      ...section('RequestsUntilYouMeetAndForFirstDate', {
        // Days and times alone say nothing.
        rows:
          dateArea || requestsUntilYouMeet
            ? [
                ...row('DateArea', dateArea?.replaceAll(',', '\n')),
                ...row('DateConvenientDay', joined(profile.profDateConvenientDay, ', ')),
                ...row('DateConvenientTime', profile.profDateConvenientTime),
                ...row('RequestsUntilYouMeet', requestsUntilYouMeet),
              ]
            : [],
      }),
      ...section('PersonalityPrivate', {
        rows: [
          ...row('Personality', joined(profile.personalityList)),
          ...row('FavoriteHobby', profile.favoriteHobby),
          ...row('Alcohol', profile.alcohol),
          ...row('Cigarette', profile.cigarette),
          ...row('Holiday', profile.holiday),
        ],
      }),
    ],
  };
}
