/*
 * Lets the member pick a range with two pickers over the same values. Each change saves both ends
 * together in the temporary set of the sheet, with the end just moved held back at the other one.
 */
import { RangePicker } from '@/components/RangePicker/RangePicker';
import { saveTempModalRangeFilters } from '@/features/searchFilter/actions';
import { findMinMaxRangeValue, searchFiltersRangeConverter } from '@/features/searchFilter/filterTexts';
import {
  RangeType,
  type ProfileMasters,
  type RangeFilter,
  type SearchFilterOptionsId,
} from '@/features/searchFilter/records';
import { useAppDispatch } from '@/store/hooks';

import { StyledColumns, StyledDash } from './styles';

interface RangePickersProps {
  id: SearchFilterOptionsId;
  masters: ProfileMasters;
  range: RangeFilter | undefined;
}

/** The lower and the upper end, side by side. Neither can pass the other. */
export function RangePickers({ id, masters, range }: RangePickersProps) {
  const dispatch = useAppDispatch();
  const values = searchFiltersRangeConverter(masters[id]);
  // An end not chosen yet falls back to the limit found in the masters, as a string like the
  // pickers' values.
  const from = range?.from ?? String(findMinMaxRangeValue(masters, id, RangeType.From));
  const to = range?.to ?? String(findMinMaxRangeValue(masters, id, RangeType.To));
  // The ends are compared as numbers, because as text "9" would come after "10". With a range of
  // 18 to 25, choosing 30 as the lower end saves 25 to 25.
  const save = (chosen: RangeFilter) => dispatch(saveTempModalRangeFilters(id, chosen));
  return (
    <StyledColumns>
      <RangePicker
        searchFilterType={id}
        rangeArray={values}
        value={from}
        onValueChange={(value) => save({ from: Number(value) <= Number(to) ? value : to, to })}
      />
      <StyledDash>–</StyledDash>
      <RangePicker
        searchFilterType={id}
        rangeArray={values}
        value={to}
        onValueChange={(value) => save({ from, to: Number(value) >= Number(from) ? value : from })}
      />
    </StyledColumns>
  );
}
