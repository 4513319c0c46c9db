/** The search filters as the service's search understands them. */
import { filterQuery, flag, ids, range, text, type QueryField } from '@/features/searchFilter/filterQuery';
import { SearchFilterOptionsId as Id, type SearchFilterSet } from '@/features/searchFilter/records';

/**
 * Each entry ties a query parameter to a filter option and to the converter that writes its value.
 * A selected `flag` becomes 1, a `range` from 20 to 30 becomes "20..30", `ids` are joined with
 * commas as in "1,13,47", and `text` goes out as typed, even when empty. An option without an
 * entry here, such as `Id.Blood`, adds nothing to the query, so a new filter has no effect on the
 * search until it gets one.
 */
const fields: readonly QueryField<Id>[] = [
  ['profile_images_count_present', Id.MainPhotoRegistered, flag],
  ['profile_sub_images_count_present', Id.SubPhotoRegistered, flag],
  ['profile_movies_count_present', Id.MovieRegistered, flag],
  ['profile_raw_data_count_present', Id.RawMediaRegistered, flag],
  ['user_profile_hobby_present', Id.FavoriteHobbyRegistered, flag],
  ['user_profile_dream_present', Id.FutureDreamRegistered, flag],
  ['income_certification_true', Id.ProofOfAnnualIncome, flag],
  ['online_true', Id.OnlineOrNot, flag],
  ['just_started_true', Id.RegisteredWithin3days, flag],
  ['self_certification_true', Id.IdChecked, flag],
  ['age_range', Id.Age, range],
  ['user_profile_height_in', Id.Height, range],
  ['user_profile_prof_address_id_in', Id.LivesIn, ids],
  ['user_profile_prof_have_child_id_in', Id.Children, ids],
  ['user_profile_prof_birth_place_id_in', Id.Hometown, ids],
  ['user_profile_prof_figure_id_in', Id.BodyShape, ids],
  ['user_profile_prof_annual_income_id_in', Id.AnnualIncome, ids],
  ['user_profile_prof_job_id_in', Id.Occupation, ids],
  ['user_profile_prof_educational_background_id_in', Id.AcademicBackground, ids],
  ['visual_type_list_id_in', Id.TypeOfAppearance, ids],
  ['user_profile_prof_drinking_habit_id_in', Id.Alcohol, ids],
  ['user_profile_prof_smoking_habit_id_in', Id.Cigarette, ids],
  ['user_profile_prof_holiday_id_in', Id.Holiday, ids],
  ['user_profile_prof_request_until_meet_id_in', Id.RequestsUntilYouMeet, ids],
  ['login_date_range', Id.LastLogin, ids],
  ['personality_list_id_in', Id.Personality, ids],
  ['date_area_id_in', Id.DateArea, ids],
  ['user_profile_prof_date_convenient_day_id_in', Id.DateConvenientDay, ids],
  ['user_profile_prof_date_convenient_time_id_in', Id.DateConvenientTime, ids],
  ['freeword_cont', Id.FreeWriting, text],
];

/**
 * Gives an empty object when there are no filters, so that `getMembers` can spread the result
 * without a check of its own.
 */
export const searchFiltersForRequestConverter = (filters: SearchFilterSet | undefined) =>
  filterQuery(fields, filters);
