import styled from 'styled-components/native';

import { RangePicker } from '@/components/RangePicker/RangePicker';
import { Text } from '@/components/Text/Text';
import type { RangeFilter } from '@/features/searchFilter/records';
import { t } from '@/localization/translate';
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
  /** What there is to choose from, in its order. */
  values: readonly string[];
  range: RangeFilter | undefined;
  onChange: (range: RangeFilter) => void;
}

/** The lower and the upper end, side by side. Neither can pass the other. */
export function RangePickers({ id, values, range, onChange }: RangePickersProps) {
  // An end that can't be chosen any more, such as a day that has passed, holds nobody back.
  const placeOf = (value: string | undefined, otherwise: number) => {
    const place = value === undefined ? -1 : values.indexOf(value);
    return place < 0 ? otherwise : place;
  };
  const change = (from: number, to: number) => {
    const [lower, upper] = [values[from], values[to]];
    if (lower !== undefined && upper !== undefined) onChange({ from: lower, to: upper });
  };
  const [from, to] = [placeOf(range?.from, 0), placeOf(range?.to, values.length - 1)];
  return (
    <StyledColumns>
      <RangePicker
        name={t('common.RangeFrom')}
        searchFilterType={id}
        rangeArray={values}
        value={range?.from ?? values[0] ?? ''}
        onValueChange={(value) => change(Math.min(values.indexOf(value), to), to)}
      />
      <StyledDash>–</StyledDash>
      <RangePicker
        name={t('common.RangeTo')}
        searchFilterType={id}
        rangeArray={values}
        value={range?.to ?? values.at(-1) ?? ''}
        onValueChange={(value) => change(from, Math.max(values.indexOf(value), from))}
      />
    </StyledColumns>
  );
}
