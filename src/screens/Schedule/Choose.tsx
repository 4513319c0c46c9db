/*
 * Lets the member pick one of the offered times and accept it, or decline the whole offer after a
 * confirmation. The pick is kept as a copy of the record and looked up again in the current offer
 * on each render, so it lapses when the offer changes or its time passes. Time moves on only when
 * a row is pressed or an acceptance comes too late, as no timer runs here. The clock can be passed
 * in, which lets a caller fix the time.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';

import { balanced } from '@/components/balanced';
import { CommonAlert } from '@/components/CommonAlert/CommonAlert';
import { dateText } from '@/features/schedule/dateText';
import type { TargetDateRecord } from '@/features/schedule/records';
import { scheduleSelector } from '@/features/schedule/selectors';
import { acceptScheduleRequested, declineScheduleRequested } from '@/features/schedulePost/actions';
import { isSavingOrSavedSelector } from '@/features/schedulePost/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { DateAndTime } from './DateAndTime';
import { Frame } from './Frame';
import {
  StyledBox,
  StyledCaption,
  StyledChoice,
  StyledDateAndTime,
  StyledDot,
  StyledGroup,
  StyledHeader,
  StyledMainButton,
  StyledMark,
  StyledQuietButton,
  StyledTitle,
} from './styles';

const text = (key: string, params?: { count: number }) => t(`schedule.choose.${key}`, params);

/** Chooses one of the times that the other one has offered, or declines them all. */
export function Choose({ clock = dayjs }: { clock?: () => Dayjs }) {
  const dispatch = useAppDispatch();
  const schedule = useAppSelector(scheduleSelector);
  // Covers a saved answer as well as one under way, so neither button can send a second one.
  const isOff = useAppSelector(isSavingOrSavedSelector);
  // The whole record rather than its id, because the lookup also compares the time: if the same id
  // moves from 18:00 to 19:00, the choice no longer counts.
  const [choice, setChoice] = useState<TargetDateRecord>();
  const [isDeclining, setDeclining] = useState(false);
  /** When the times were looked at last: nobody can meet at those before it. */
  const [now, setNow] = useState(clock);
  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!schedule) return null;

  const { id: scheduleId, targetDates } = schedule;
  // The other one may have changed the offer, or only this time in it, and time goes by.
  const chosenAt = (moment: Dayjs) =>
    targetDates.find(
      ({ id, dateTime }) => id === choice?.id && dateTime.isSame(choice.dateTime) && dateTime.isAfter(moment),
    );
  // Undefined without a valid choice, which leaves every radio unmarked and the accept button
  // disabled.
  const chosen = chosenAt(now);
  const accept = () => {
    // The time of the last render may be old. With 18:00 chosen at 17:58 and accepted at 18:00,
    // the lookup finds nothing, no request goes out, and the newer time redraws the row as passed.
    const moment = clock();
    const isStillAhead = chosenAt(moment);
    if (isStillAhead) dispatch(acceptScheduleRequested({ scheduleId, targetDateId: isStillAhead.id }));
    else setNow(moment);
  };
  return (
    <Frame
      buttons={
        <>
          <StyledQuietButton
            text={text('DeclineSubmit')}
            disabled={isOff}
            onPress={() => setDeclining(true)}
          />
          <StyledMainButton disabled={isOff || !chosen} onPress={accept}>
            {text('AcceptSubmit')}
          </StyledMainButton>
        </>
      }
    >
      <StyledHeader>
        <StyledTitle {...balanced}>{text('Title')}</StyledTitle>
      </StyledHeader>
      <StyledGroup accessibilityRole="radiogroup" accessibilityLabel={text('Title')}>
        {targetDates.map((candidate, index) => {
          const { id, dateTime } = candidate;
          // The exact opposite of the lookup's test: a time equal to now is already over, so a
          // disabled row can never be the chosen one.
          const isOver = !dateTime.isAfter(now);
          const [day, time] = [dateText(dateTime, 'YYYY-MM-DD'), dateText(dateTime, 'HH:mm')];
          const title = text('ItemTitle', { count: index + 1 });
          // Empty for a time still ahead, and filtered out below so that no separator is left
          // hanging.
          const over = isOver ? t('schedule.Passed') : '';
          return (
            <StyledGroup key={id}>
              <StyledCaption>{[title, over].filter(Boolean).join(' · ')}</StyledCaption>
              <StyledChoice
                accessibilityRole="radio"
                accessibilityLabel={[`${day} ${time}`, over].filter(Boolean).join(', ')}
                aria-checked={id === chosen?.id}
                disabled={isOver}
                onPress={() => {
                  // Refreshed along with the choice: a row that ran out since the last look is
                  // shown as passed instead of being marked.
                  setNow(clock());
                  setChoice(candidate);
                }}
              >
                <StyledMark>
                  <StyledDot $isChosen={id === chosen?.id} />
                </StyledMark>
                <StyledBox $isWide>
                  <StyledDateAndTime>
                    <DateAndTime day={day} time={time} isEmpty={isOver} />
                  </StyledDateAndTime>
                </StyledBox>
              </StyledChoice>
            </StyledGroup>
          );
        })}
      </StyledGroup>
      <CommonAlert
        isOpen={isDeclining}
        alertHeader={text('alert.Header')}
        alertBody={text('alert.Body')}
        dismissText={text('alert.Dismiss')}
        onDismiss={() => setDeclining(false)}
        confirmText={text('alert.Confirm')}
        onConfirm={() => {
          setDeclining(false);
          // Carries the schedule's id alone, as declining concerns all its times and not the
          // marked one.
          dispatch(declineScheduleRequested({ scheduleId }));
        }}
      />
    </Frame>
  );
}
