/*
 * Turns a filter set into the query for the board's list, by a table that pairs each query name
 * with a filter and the way its value is written.
 */
import { filterQuery, ids, range, text, type QueryField } from '@/features/searchFilter/filterQuery';
import { SearchFilterOptionsId as Id, type SearchFilterSet } from '@/features/searchFilter/filters';

/**
 * The place of the meet-up is kept under `LivesIn`.
 */
const fields: readonly QueryField<Id>[] = [
  ['age_range', Id.Age, range],
  ['target_date_range', Id.MeetUpDate, range],
  ['freeword_bulletin_board', Id.FreeWriting, text],
  ['meet_up_place_prof_address_ids', Id.LivesIn, ids],
];

/** The board's filters, as its list is asked for them. */
export const selectedMeetUpFiltersConverter = (filters: SearchFilterSet | null) =>
  filterQuery(fields, filters);
