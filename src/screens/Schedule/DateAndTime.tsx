import date from '@assets/icons/schedule/date.webp';
import time from '@assets/icons/schedule/time.webp';

import { StyledIcon, StyledPart, StyledValue } from './styles';

interface DateAndTimeProps {
  day: string;
  time: string;
  /** They only say what belongs there. */
  isEmpty?: boolean;
  /** They stand in the middle, not in columns with others. */
  isAlone?: boolean;
}

/** A day and a time beside each other, each behind its picture. */
export const DateAndTime = ({ day, time: hour, isEmpty, isAlone }: DateAndTimeProps) => (
  <>
    <StyledPart $share={isAlone ? undefined : 58}>
      <StyledIcon source={date} $side={20} />
      <StyledValue $isEmpty={isEmpty}>{day}</StyledValue>
    </StyledPart>
    <StyledPart $share={isAlone ? undefined : 36}>
      <StyledIcon source={time} $side={20} />
      <StyledValue $isEmpty={isEmpty}>{hour}</StyledValue>
    </StyledPart>
  </>
);
