import { useState } from 'react';
import styled from 'styled-components/native';

import promotion from '@assets/backgrounds/paid_member_promotion_bg.webp';
import pointIcon from '@assets/icons/chat/point.webp';

import { CardModal } from '@/components/CardModal/CardModal';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { userSendingMessageConditionSelector } from '@/features/chat/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { TickRow } from './TickRow';

const { colors, fontSizes, fontWeights } = theme;

const StyledPromotion = styled(Image)`
  width: 100%;
  aspect-ratio: ${280 / 151};
`;
const StyledBody = styled.View`
  padding: ${8 * unit}px;
`;
const StyledDescription = styled(Text)`
  margin-bottom: ${8 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${fontSizes.small.pixels * 1.6}px;
  text-align: center;
`;

interface Overview {
  visible: boolean;
  onHidden?: () => void;
  onPressCloseButton: () => void;
  onPressDetailButton: () => void;
}

/** Tells a man without a plan what it takes to go on talking. */
export function PaidMemberPromotionModal({
  visible,
  targetUserName,
  visibleHeaderImage = true,
  onPressCloseButton,
  onPressDetailButton,
  onHidden,
}: Overview & { targetUserName?: string | null; visibleHeaderImage?: boolean }) {
  const description = t('paidMemberPromotion.modal.Description', { userName: targetUserName ?? '' });
  return (
    <CardModal
      isVisible={visible}
      name={description}
      onPressCloseButton={onPressCloseButton}
      onHidden={onHidden}
      testID="PaidMemberPromotionModal"
    >
      {visibleHeaderImage && <StyledPromotion source={promotion} />}
      <StyledBody>
        <StyledDescription>{description}</StyledDescription>
        <NextButton onPress={onPressDetailButton} testID="DetailButton">
          {t('paidMemberPromotion.modal.DetailButtonTitle')}
        </NextButton>
      </StyledBody>
    </CardModal>
  );
}

const StyledCard = styled.View`
  width: 80%;
  max-width: ${170 * unit}px;
  align-items: center;
  padding: ${12 * unit}px ${8 * unit}px ${6 * unit}px;
  border-radius: ${8 * unit}px;
  background-color: ${colors.white.hex};
`;
const StyledTitle = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
const StyledPoint = styled(Image)`
  width: ${32 * unit}px;
  height: ${32 * unit}px;
  margin: ${10 * unit}px 0 ${6 * unit}px;
`;
const StyledPrice = styled(Text)`
  margin-bottom: ${10 * unit}px;
  color: ${colors.quorelPink.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
const StyledButtons = styled.View`
  align-self: stretch;
  flex-direction: row;
  align-items: center;
`;
const StyledLater = styled(Pressable)`
  flex: 1;
  min-height: ${25 * unit}px;
  align-items: center;
  justify-content: center;
`;
const StyledLaterText = styled(Text)`
  color: ${colors.modalLaterText.hex};
  font-size: ${fontSizes.medium.pixels}px;
`;
const StyledUse = styled(NextButton)`
  flex: 1;
`;

export interface SendMessageAnswer {
  send: boolean;
  askEveryTime: boolean;
}

interface SendMessageConfirmModalProps {
  isVisible: boolean;
  onClose: (answer: SendMessageAnswer) => void;
}

/** Names the price before a message costs points. The box stays as it was left until the room is closed. */
export function SendMessageConfirmModal({ isVisible, onClose }: SendMessageConfirmModalProps) {
  const [askEveryTime, setAskEveryTime] = useState(true);
  const point = useAppSelector(userSendingMessageConditionSelector)?.point;
  const text = (key: string, values?: { point?: number }) => t(`chat.sendMessageConfirmModal.${key}`, values);
  return (
    <FadeModal isVisible={isVisible} name={text('Title')} backdropOpacity={0.3}>
      <StyledCard>
        <StyledTitle>{text('Title')}</StyledTitle>
        <StyledPoint source={pointIcon} resizeMode="contain" />
        <StyledPrice>{text('Description', { point })}</StyledPrice>
        <StyledButtons>
          <StyledLater onPress={() => onClose({ send: false, askEveryTime })}>
            <StyledLaterText>{text('Later')}</StyledLaterText>
          </StyledLater>
          <StyledUse onPress={() => onClose({ send: true, askEveryTime })}>{text('Use')}</StyledUse>
        </StyledButtons>
        <TickRow
          text={text('DoNotDisplay')}
          isTicked={!askEveryTime}
          onPress={() => setAskEveryTime(!askEveryTime)}
        />
      </StyledCard>
    </FadeModal>
  );
}
