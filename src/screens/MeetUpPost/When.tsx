import type { Dayjs } from 'dayjs';

import { Tag } from '@/components/Tag/Tag';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';
import { StyledNote, StyledSubtitle, StyledTags, StyledTitle } from '@/widgets/DateForm/styles';

import { formatMeetUpTime, formatPostableDays, type PostTime } from './days';
import { TestId } from './testId';
import { getTimeZoneObject, timeZones } from './timeZones';

interface WhenProps extends PostTime {
  clock: () => Dayjs;
  /** Once a post is out, its day stands. */
  isFixed: boolean;
  onChange: (time: PostTime) => void;
}

const placeholder = theme.colors.placeholder.hex;

/** The day of the date and its time of day. */
export function When({ clock, day, timeZone, isFixed, onChange }: WhenProps) {
  const days = isFixed && day ? [day] : formatPostableDays(clock);
  const times = isFixed ? [timeZone] : timeZones;
  return (
    <>
      <StyledTitle>{t('meetUpPost.TitleWhen')}</StyledTitle>
      <StyledSubtitle>{t('meetUpPost.Date')}</StyledSubtitle>
      <StyledTags>
        {days.map((one) => (
          <Tag
            key={one}
            text={formatMeetUpTime(clock, one)}
            selected={one === day}
            disabled={isFixed}
            notSelectedTextColor={placeholder}
            onPress={() => onChange({ day: one, timeZone })}
            testID={TestId.TargetDateTag}
          />
        ))}
      </StyledTags>
      <StyledSubtitle>{t('meetUpPost.TimeZone')}</StyledSubtitle>
      <StyledTags>
        {times.map((one) => {
          const { image, timeZoneText } = getTimeZoneObject(one);
          return (
            <Tag
              key={one}
              text={timeZoneText}
              image={image}
              selected={one === timeZone}
              disabled={isFixed}
              notSelectedTextColor={placeholder}
              onPress={() => onChange({ day, timeZone: one })}
              testID={TestId.TimeZoneTag}
            />
          );
        })}
      </StyledTags>
      {isFixed && <StyledNote>{t('meetUpPost.DateAndTimeZoneEditDescription')}</StyledNote>}
    </>
  );
}
