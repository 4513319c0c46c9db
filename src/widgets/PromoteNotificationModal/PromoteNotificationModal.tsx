import styled from 'styled-components/native';

import illustration from '@assets/images/alert/notification-alert-ja.webp';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { push } from '@/platform/push/push';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const TestId = {
  PromoteNotificationModal: 'PromoteNotificationModal',
  LaterButton: 'LaterButton',
  OkButton: 'OkButton',
} as const;

const StyledCard = styled.View`
  width: ${150 * unit}px;
  min-height: ${155 * unit}px;
  padding: ${8 * unit}px;
  background-color: ${colors.white.hex};
  border-radius: ${8 * unit}px;
`;

const StyledPanel = styled.View`
  overflow: hidden;
  background-color: ${colors.statusButtonBackground.hex};
  border-radius: ${6 * unit}px;
`;

const StyledIllustration = styled(Image)`
  width: 100%;
  aspect-ratio: ${840 / 480};
`;

const StyledTitle = styled(Text)`
  margin-top: ${7 * unit}px;
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

const StyledDescription = styled(Text)`
  margin: ${4 * unit}px 0 ${7 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  text-align: center;
`;

const StyledButtons = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: auto;
`;

const StyledHalf = styled.View`
  flex: 1;
`;

interface PromoteNotificationModalProps {
  visible: boolean;
  onPressLaterButton: () => void;
  onPressOkButton: () => void;
  /** The member has answered the phone's question. */
  onAnswered?: () => void;
}

const text = (key: string) => t(`settings.notificationSetting.${key}`);

/** Tells why notifications help before the phone asks for them. The screen decides when it is shown. */
export const PromoteNotificationModal = ({
  visible,
  onPressLaterButton,
  onPressOkButton,
  onAnswered,
}: PromoteNotificationModalProps) => (
  <FadeModal
    name={text('NotificationModalTitle')}
    isVisible={visible}
    testID={TestId.PromoteNotificationModal}
  >
    <StyledCard>
      <StyledPanel>
        <StyledIllustration source={illustration} />
      </StyledPanel>
      <StyledTitle>{text('NotificationModalTitle')}</StyledTitle>
      <StyledDescription>{text('NotificationModalDescription')}</StyledDescription>
      <StyledButtons>
        <StyledHalf>
          <TextButton
            testID={TestId.LaterButton}
            text={text('LaterButton')}
            textColor={colors.modalLaterText.hex}
            onPress={onPressLaterButton}
          />
        </StyledHalf>
        <StyledHalf>
          <NextButton
            testID={TestId.OkButton}
            onPress={() => {
              onPressOkButton();
              void push.requestPermission().then(onAnswered);
            }}
          >
            {text('OKButton')}
          </NextButton>
        </StyledHalf>
      </StyledButtons>
    </StyledCard>
  </FadeModal>
);

export default PromoteNotificationModal;
