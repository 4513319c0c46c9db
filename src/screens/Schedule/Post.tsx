import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';

import clear from '@assets/icons/closer/closer.webp';
import minus from '@assets/icons/schedule/minus.webp';
import plus from '@assets/icons/schedule/plus.webp';
import question from '@assets/icons/schedule/question.webp';

import { balanced } from '@/components/balanced';
import { CommonAlert } from '@/components/CommonAlert/CommonAlert';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { dateText } from '@/features/schedule/dateText';
import type { ScheduleRecord } from '@/features/schedule/records';
import { scheduleSelector } from '@/features/schedule/selectors';
import {
  createScheduleRequested,
  deleteScheduleRequested,
  draftKeyOf,
  editScheduleRequested,
  type TargetDates,
} from '@/features/schedulePost/actions';
import {
  completionStatusSelector,
  isSavingDraftSelector,
  isSavingOrSavedSelector,
} from '@/features/schedulePost/selectors';
import { offers } from '@/features/schedulePost/writes';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { DateFormat, TimeFormat } from './candidateTimes';
import { DateAndTime } from './DateAndTime';
import { DateAndTimePicker } from './DateAndTimePicker';
import { Frame } from './Frame';
import { QuestionModal } from './QuestionModal';
import {
  StyledBox,
  StyledBoxButton,
  StyledCaption,
  StyledCountButtons,
  StyledDateAndTime,
  StyledHeader,
  StyledIcon,
  StyledIconButton,
  StyledMainButton,
  StyledQuietButton,
  StyledSubTitle,
  StyledTitle,
} from './styles';

const CountType = { Minus: 'Minus', Plus: 'Plus' } as const;
type CountType = keyof typeof CountType;

export const MinScheduleCount = 3;
export const MaxScheduleCount = 10;

const text = (key: string, params?: { count: number }) => t(`schedule.post.${key}`, params);

/** The rows of an offer that is there; a time that can't be read is as good as none. */
const rowsOf = (schedule: ScheduleRecord | undefined): TargetDates =>
  schedule
    ? schedule.targetDates.map(({ dateTime }) => (dateTime.isValid() ? dateTime : undefined))
    : Array<undefined>(MinScheduleCount).fill(undefined);

type Moments = readonly (number | undefined)[];
const momentsOf = (times: TargetDates): Moments => times.map((time) => time?.valueOf());
const timesOf = (moments: Moments): TargetDates =>
  moments.map((moment) => (moment === undefined ? undefined : dayjs(moment)));

interface OfferDraft {
  /** The rows as the offer had them: whoever has changed it elsewhere meanwhile begins with that. */
  before: Moments;
  rows: Moments;
}

function openingRows(schedule: ScheduleRecord | undefined, draft: OfferDraft | undefined): TargetDates {
  const isCurrent = draft && (!schedule || offers(schedule, timesOf(draft.before)));
  return isCurrent ? timesOf(draft.rows) : rowsOf(schedule);
}

interface CandidateProps {
  count: number;
  time: Dayjs | undefined;
  isOver: boolean;
  onOpen: () => void;
  onClear: () => void;
}

function Candidate({ count, time, isOver, onOpen, onClear }: CandidateProps) {
  const [day, hour] = time
    ? [dateText(time, DateFormat), dateText(time, TimeFormat)]
    : [text('Date'), text('Time')];
  const title = text('ItemTitle', { count });
  const over = time && isOver ? t('schedule.Passed') : '';
  return (
    <>
      <StyledCaption>{[title, over].filter(Boolean).join(' · ')}</StyledCaption>
      <StyledBox>
        <StyledBoxButton
          accessibilityLabel={[title, time && `${day} ${hour}`, over].filter(Boolean).join(', ')}
          onPress={onOpen}
        >
          <StyledDateAndTime>
            <DateAndTime day={day} time={hour} isEmpty={!time || isOver} />
          </StyledDateAndTime>
        </StyledBoxButton>
        {time && (
          <StyledIconButton accessibilityLabel={text('Clear', { count })} onPress={onClear}>
            <StyledIcon source={clear} $side={20} />
          </StyledIconButton>
        )}
      </StyledBox>
    </>
  );
}

export interface PostProps {
  /** Whom a new offer is for. */
  targetUserId?: number;
  modalInitialVisible?: boolean;
  pickerInitialVisibleIndex?: number;
  clock?: () => Dayjs;
}

function OfferForm({
  schedule,
  targetUserId = 0,
  modalInitialVisible = false,
  pickerInitialVisibleIndex,
  clock = dayjs,
}: PostProps & { schedule: ScheduleRecord | undefined }) {
  const dispatch = useAppDispatch();
  const isOff = useAppSelector(isSavingOrSavedSelector);
  const isSaved = useAppSelector(completionStatusSelector) !== undefined;
  const draftKey = draftKeyOf(schedule ? { scheduleId: schedule.id } : { targetUserId });
  const [before] = useState(() => momentsOf(rowsOf(schedule)));
  const [targetDates, setTargetDates] = useState(() => openingRows(schedule, draftOf(draftKey)));
  useKeepDraft<OfferDraft>(
    draftKey,
    () => (isSaved ? undefined : { before, rows: momentsOf(targetDates) }),
    isSavingDraftSelector(draftKey),
  );
  const [isExplained, setExplained] = useState(modalInitialVisible);
  const [pickedRow, setPickedRow] = useState(pickerInitialVisibleIndex);
  const [isDeleting, setDeleting] = useState(false);
  /** When the rows were looked at last: those before it are over. */
  const [now, setNow] = useState(clock);

  const count = targetDates.length;
  const setCount = (type: CountType) =>
    setTargetDates(type === CountType.Minus ? targetDates.slice(0, -1) : [...targetDates, undefined]);
  const setRow = (row: number, time: Dayjs | undefined) => {
    setNow(clock());
    setTargetDates(targetDates.map((old, index) => (index === row ? time : old)));
  };
  const canBeSent = (moment: Dayjs) => targetDates.some((time) => time?.isAfter(moment));

  const send = () => {
    const moment = clock();
    if (!canBeSent(moment)) setNow(moment);
    else if (schedule) dispatch(editScheduleRequested({ scheduleId: schedule.id, targetDates }));
    else dispatch(createScheduleRequested({ targetUserId, targetDates }));
  };
  return (
    <Frame
      buttons={
        <>
          {schedule && (
            <StyledQuietButton
              text={text('DeleteSubmit')}
              disabled={isOff}
              onPress={() => setDeleting(true)}
            />
          )}
          <StyledMainButton disabled={isOff || !canBeSent(now)} onPress={send}>
            {text(schedule ? 'EditSubmit' : 'Submit')}
          </StyledMainButton>
        </>
      }
    >
      <StyledHeader>
        <StyledTitle {...balanced}>{text(schedule ? 'UpdateTitle' : 'Title')}</StyledTitle>
        {!schedule && (
          <StyledIconButton accessibilityLabel={text('Help')} onPress={() => setExplained(true)}>
            <StyledIcon source={question} $side={24} />
          </StyledIconButton>
        )}
      </StyledHeader>
      <StyledSubTitle {...balanced}>{text('SubTitle')}</StyledSubTitle>
      {targetDates.map((time, row) => (
        <Candidate
          key={row}
          count={row + 1}
          time={time}
          isOver={!time?.isAfter(now)}
          onOpen={() => setPickedRow(row)}
          onClear={() => setRow(row, undefined)}
        />
      ))}
      <StyledCountButtons>
        <StyledIconButton
          accessibilityLabel={text('Fewer')}
          disabled={count <= MinScheduleCount}
          onPress={() => setCount(CountType.Minus)}
        >
          <StyledIcon source={minus} $side={36} $isOff={count <= MinScheduleCount} />
        </StyledIconButton>
        <StyledIconButton
          accessibilityLabel={text('More')}
          disabled={count >= MaxScheduleCount}
          onPress={() => setCount(CountType.Plus)}
        >
          <StyledIcon source={plus} $side={36} $isOff={count >= MaxScheduleCount} />
        </StyledIconButton>
      </StyledCountButtons>

      <DateAndTimePicker
        visibleIndex={pickedRow}
        visibleHandler={() => setPickedRow(undefined)}
        dateAndTimeHandler={setRow}
        targetDates={targetDates}
        clock={clock}
      />
      <QuestionModal visible={isExplained} onDismiss={() => setExplained(false)} />
      <CommonAlert
        isOpen={isDeleting}
        alertHeader={text('alert.Header')}
        alertBody={text('alert.Body')}
        dismissText={text('alert.Dismiss')}
        onDismiss={() => setDeleting(false)}
        confirmText={text('alert.Confirm')}
        onConfirm={() => {
          setDeleting(false);
          if (schedule) dispatch(deleteScheduleRequested({ scheduleId: schedule.id }));
        }}
      />
    </Frame>
  );
}

/** Offers times for a date, or changes the own offer. What is entered stays as long as it is the same offer. */
export function Post(props: PostProps) {
  const schedule = useAppSelector(scheduleSelector);
  return <OfferForm key={schedule?.id ?? 'new'} schedule={schedule} {...props} />;
}
