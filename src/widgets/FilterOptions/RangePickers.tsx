import styled from 'styled-components/native';

import { RangePicker } from '@/components/RangePicker/RangePicker';
import { Text } from '@/components/Text/Text';
import { findMinMaxRangeValue, searchFiltersRangeConverter } from '@/features/searchFilter/filterTexts';
import { RangeType, type FilterOptions, type RangeFilter } from '@/features/searchFilter/records';
import { unit } from '@/theme/theme';

const StyledDash = styled(Text)`
  align-self: center;
  width: ${unit * 12}px;
  text-align: center;
`;
const StyledColumns = styled.View`
  flex: 1;
  flex-direction: row;
  padding: 0 ${unit * 10}px;
`;

interface RangePickersProps {
  id: string;
  options: FilterOptions;
  range: RangeFilter | undefined;
  onChange: (range: RangeFilter) => void;
}

/** The lower and the upper end, side by side. Neither can pass the other. */
export function RangePickers({ id, options, range, onChange }: RangePickersProps) {
  const values = searchFiltersRangeConverter(options);
  const from = range?.from ?? String(findMinMaxRangeValue(options, RangeType.From));
  const to = range?.to ?? String(findMinMaxRangeValue(options, RangeType.To));
  return (
    <StyledColumns>
      <RangePicker
        searchFilterType={id}
        rangeArray={values}
        value={from}
        onValueChange={(value) => onChange({ from: Number(value) <= Number(to) ? value : to, to })}
      />
      <StyledDash>–</StyledDash>
      <RangePicker
        searchFilterType={id}
        rangeArray={values}
        value={to}
        onValueChange={(value) => onChange({ from, to: Number(value) >= Number(from) ? value : from })}
      />
    </StyledColumns>
  );
}
