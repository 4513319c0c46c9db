import { use } from 'react';

import { chatRoomSelector } from '@/features/chat/selectors';
import { isProfileRefusedSelector } from '@/features/profileDetail/selectors';
import { isWithoutScheduleSelector } from '@/features/schedule/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

import { RoomContext } from './Room';
import {
  StyledScheduleBanner,
  StyledScheduleButton,
  StyledScheduleButtonText,
  StyledScheduleTitle,
} from './styles';
import { useArrangeDate } from './useArrangeDate';

/** Proposes a date to two members who talk to each other and have none yet. */
export function ScheduleBanner() {
  const { roomId, partner } = use(RoomContext);
  const { arrange, offer } = useArrangeDate();
  const hasMessages = useAppSelector((state) => chatRoomSelector(roomId)(state).messages.length > 0);
  const isWithoutDate = useAppSelector(isWithoutScheduleSelector(partner.userId));
  const isGone = useAppSelector(isProfileRefusedSelector(partner.userId ?? 0)) || partner.isDeletedUser;
  if (!hasMessages || !isWithoutDate || partner.isOfficialUser || isGone) return null;
  return (
    <StyledScheduleBanner>
      <StyledScheduleTitle>{t('chat.scheduleBanner.Title')}</StyledScheduleTitle>
      <StyledScheduleButton onPress={arrange} testID="ScheduleBannerButton">
        <StyledScheduleButtonText>{t('chat.scheduleBanner.DetailButtonLabel')}</StyledScheduleButtonText>
      </StyledScheduleButton>
      {offer}
    </StyledScheduleBanner>
  );
}
