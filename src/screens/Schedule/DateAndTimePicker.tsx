import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';

import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { RangePicker } from '@/components/RangePicker/RangePicker';
import { dateText } from '@/features/schedule/dateText';
import type { TargetDates } from '@/features/schedulePost/actions';
import { SearchFilterOptionsId } from '@/features/searchFilter/filters';
import { t } from '@/localization/translate';

import {
  candidateAt,
  DateFormat,
  dayOnOffer,
  daysFrom,
  offeredSlot,
  slotsOn,
  TimeFormat,
} from './candidateTimes';
import { StyledNoTime, StyledRowWrapper } from './styles';

interface DateAndTimePickerProps {
  /** The row that is filled; without one it is closed. */
  visibleIndex?: number;
  /** Closes it. */
  visibleHandler: () => void;
  dateAndTimeHandler: (row: number, time: Dayjs) => void;
  targetDates: TargetDates;
  clock?: () => Dayjs;
}

/** Chooses the day and the time of one candidate. */
export function DateAndTimePicker({
  visibleIndex,
  visibleHandler,
  dateAndTimeHandler,
  targetDates,
  clock = dayjs,
}: DateAndTimePickerProps) {
  const now = clock();
  const [chosen, setChosen] = useState({ row: undefined as number | undefined, day: now, time: '' });
  if (chosen.row !== visibleIndex) {
    // Each opening begins with what the row holds, or else with the next time that there is.
    const value = visibleIndex === undefined ? undefined : targetDates[visibleIndex];
    const begun = value
      ? { day: value, time: dateText(value, TimeFormat) }
      : { day: now, time: slotsOn(now, now)[0] ?? '' };
    setChosen({ ...(visibleIndex === undefined ? chosen : begun), row: visibleIndex });
  }

  const day = dayOnOffer(chosen.day, now);
  const slots = slotsOn(day, now);
  const slot = offeredSlot(slots, chosen.time);
  const days = daysFrom(now).map((one) => ({ one, label: dateText(one, DateFormat) }));

  const done = () => {
    const time = candidateAt(chosen.day, chosen.time, clock());
    if (visibleIndex === undefined || !time) return;
    dateAndTimeHandler(visibleIndex, time);
    visibleHandler();
  };
  return (
    <BottomPopUpModule
      isModalVisible={visibleIndex !== undefined}
      name={t('schedule.post.ItemTitle', { count: (visibleIndex ?? 0) + 1 })}
      marginTopPercentage={100}
      isCancelButtonVisible
      onCancelModalHandler={visibleHandler}
      isDoneButtonVisible
      isDoneButtonEnabled={slot !== undefined}
      onDoneModalHandler={done}
    >
      <StyledRowWrapper>
        <RangePicker
          name={t('schedule.post.Date')}
          searchFilterType={SearchFilterOptionsId.Schedule}
          rangeArray={days.map(({ label }) => label)}
          value={dateText(day, DateFormat)}
          onValueChange={(value) => {
            const found = days.find(({ label }) => label === value);
            if (found) setChosen({ ...chosen, day: found.one });
          }}
        />
        {slot === undefined ? (
          <StyledNoTime>{t('schedule.post.NoTimeLeft')}</StyledNoTime>
        ) : (
          <RangePicker
            name={t('schedule.post.Time')}
            searchFilterType={SearchFilterOptionsId.Schedule}
            rangeArray={slots}
            value={slot}
            onValueChange={(time) => setChosen({ ...chosen, time })}
          />
        )}
      </StyledRowWrapper>
    </BottomPopUpModule>
  );
}
