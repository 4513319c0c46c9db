import { CountryCode } from '@/api/servers';
import {
  SearchFilterOptionsId as Id,
  type FreeWordFilter,
  type ListFilter,
  type RangeFilter,
  type SearchFilterSet,
  type ToggleFilter,
} from '@/features/searchFilter/records';
import { t } from '@/localization/translate';

type Part = (filters: SearchFilterSet, country: CountryCode | undefined) => string | undefined;

/** The names of the chosen options, which an object keeps in rising order of their ids. */
const names =
  (id: Id, label?: string): Part =>
  (filters) => {
    const chosen = Object.values((filters[id] ?? {}) as ListFilter).filter((option) => option.isSelected);
    const text = chosen.map(({ name }) => name).join(', ');
    return text && label ? `${t(label)}: ${text}` : text;
  };

const toggle =
  (id: Id, label: string): Part =>
  (filters) =>
    (filters[id] as ToggleFilter | undefined)?.isSelected ? t(label) : undefined;

const range =
  (id: Id, text: (from: string, to: string) => string): Part =>
  (filters) => {
    const chosen = filters[id] as RangeFilter | undefined;
    return chosen && text(chosen.from, chosen.to);
  };

const movies = toggle(Id.MovieRegistered, 'searchFilter.photo.MovieRegistered');

/** In the order in which a member reads them. */
const parts: Part[] = [
  range(Id.Age, (from, to) => t('common.Age', { age: `${from}~${to}` }).replace(' ', '')),
  toggle(Id.MainPhotoRegistered, 'searchFilter.photo.MainPhotoRegistered'),
  toggle(Id.SubPhotoRegistered, 'searchFilter.photo.SubPhotoRegistered'),
  toggle(Id.RawMediaRegistered, 'searchFilter.photo.RawMedia'),
  (filters, country) => (country === CountryCode.ID ? undefined : movies(filters, country)),
  names(Id.LivesIn, 'searchFilter.basicProfile.LivesIn'),
  names(Id.Occupation),
  names(Id.AcademicBackground),
  names(Id.Hometown, 'searchFilter.basicProfile.Hometown'),
  names(Id.Children, 'searchFilter.basicProfile.Children'),
  range(Id.Height, (from, to) => `${from}~${to}${t('profileRegistration.basicProfileRegistration.Cm')}`),
  names(Id.BodyShape),
  names(Id.AnnualIncome),
  names(Id.TypeOfAppearance),
  names(Id.DateArea, 'searchFilter.requestsUntilYouMeet.DateArea'),
  names(Id.DateConvenientDay),
  names(Id.DateConvenientTime),
  names(Id.RequestsUntilYouMeet),
  names(Id.Personality),
  names(Id.Alcohol),
  names(Id.Cigarette),
  names(Id.Holiday),
  toggle(Id.FavoriteHobbyRegistered, 'searchFilter.otherProfile.FavoriteHobbyRegistered'),
  toggle(Id.ProofOfAnnualIncome, 'searchFilter.status.ProofOfAnnualIncome'),
  toggle(Id.FutureDreamRegistered, 'searchFilter.otherProfile.FutureDreamRegistered'),
  toggle(Id.IdChecked, 'searchFilter.status.IdChecked'),
  toggle(Id.OnlineOrNot, 'searchFilter.status.OnlineOrNot'),
  toggle(Id.RegisteredWithin3days, 'searchFilter.status.RegisteredWithin3days'),
  names(Id.LastLogin),
];

/** What the member searches for, on one line; empty when everybody is shown. */
export function searchSummary(
  filters: SearchFilterSet | undefined,
  { text }: FreeWordFilter,
  country: CountryCode | undefined,
): string {
  const freeWord = text.trim() ? text : undefined;
  return [freeWord, ...parts.map((part) => part(filters ?? {}, country))].filter(Boolean).join(', ');
}
