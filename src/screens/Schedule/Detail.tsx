import { useState } from 'react';

import caption from '@assets/icons/schedule/caption_icon.webp';
import heart from '@assets/icons/schedule/heart_calendar.webp';
import filledHeart from '@assets/icons/schedule/heart_calendar_fill.webp';

import { balanced } from '@/components/balanced';
import { CommonAlert } from '@/components/CommonAlert/CommonAlert';
import { dateText } from '@/features/schedule/dateText';
import { scheduleSelector, selectedTargetDateSelector } from '@/features/schedule/selectors';
import { acceptCancelScheduleRequested, cancelScheduleRequested } from '@/features/schedulePost/actions';
import { isSavingOrSavedSelector } from '@/features/schedulePost/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';

import { DateAndTime } from './DateAndTime';
import { switchingViewProps, type DetailProps } from './detailView';
import { Frame, leave } from './Frame';
import {
  StyledAgreed,
  StyledDetail,
  StyledDetailTitle,
  StyledIcon,
  StyledMainButton,
  StyledNote,
  StyledNoteHead,
  StyledNoteText,
  StyledNoteTitle,
  StyledPicture,
  StyledQuietButton,
} from './styles';

const text = (key: string) => t(`schedule.detail.${key}`);

/** A date that is agreed, that one of the two wants to call off, or that is over. */
export function Detail(state: DetailProps) {
  const dispatch = useAppDispatch();
  const schedule = useAppSelector(scheduleSelector);
  const agreed = useAppSelector(selectedTargetDateSelector);
  const isOff = useAppSelector(isSavingOrSavedSelector);
  const [isCancelling, setCancelling] = useState(false);
  if (!schedule) return null;

  const { id: scheduleId } = schedule;
  const { title, submitText, isCancelNote, isCloseButton } = switchingViewProps(state);
  const isFixed = isCancelNote && !isCloseButton;
  const submit = () => {
    if (state.isRequestedCancel) dispatch(acceptCancelScheduleRequested({ scheduleId }));
    else setCancelling(true);
  };
  return (
    <Frame
      buttons={
        isCloseButton ? (
          <StyledMainButton disabled={isOff} onPress={leave}>
            {t(submitText)}
          </StyledMainButton>
        ) : (
          <StyledQuietButton text={t(submitText)} disabled={isOff} onPress={submit} />
        )
      }
    >
      <StyledDetail $space={(isCancelNote ? 8 : 18) * unit}>
        <StyledPicture source={isFixed ? filledHeart : heart} />
        <StyledDetailTitle {...balanced}>{t(title)}</StyledDetailTitle>
        {agreed && (
          <StyledAgreed>
            <DateAndTime
              isAlone
              day={dateText(agreed.dateTime, 'YYYY-MM-DD (ddd)')}
              time={dateText(agreed.dateTime, 'HH:mm')}
            />
          </StyledAgreed>
        )}
      </StyledDetail>
      {isCancelNote && (
        <StyledNote>
          <StyledNoteHead>
            <StyledIcon source={caption} $side={24} />
            <StyledNoteTitle>{text('cancelNote.Title')}</StyledNoteTitle>
          </StyledNoteHead>
          <StyledNoteText>{text('cancelNote.Body')}</StyledNoteText>
        </StyledNote>
      )}
      <CommonAlert
        isOpen={isCancelling}
        alertHeader={text('alert.Header')}
        alertBody={text('alert.Body')}
        dismissText={text('alert.Dismiss')}
        onDismiss={() => setCancelling(false)}
        confirmText={text('alert.Confirm')}
        onConfirm={() => {
          setCancelling(false);
          dispatch(cancelScheduleRequested({ scheduleId }));
        }}
      />
    </Frame>
  );
}
