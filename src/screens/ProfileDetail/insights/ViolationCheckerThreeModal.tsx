import styled from 'styled-components/native';

import points from '@assets/images/violation_checker/point_icon.webp';

import { balanced } from '@/components/balanced';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledModalView = styled.View`
  width: ${150 * unit}px;
  padding: ${10 * unit}px ${8 * unit}px ${4 * unit}px;
  align-items: center;
  border-radius: ${8 * unit}px;
  background-color: ${colors.white.hex};
`;

const StyledTitle = styled(Text)`
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

const StyledImage = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${56 * unit}px;
  height: ${50 * unit}px;
  margin: ${7 * unit}px 0;
`;

const StyledConsume = styled(Text)`
  color: ${colors.quorelPink.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

const StyledCaption = styled(Text).attrs(balanced)`
  margin: ${3 * unit}px 0 ${8 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
  text-align: center;
`;

const wide = { alignSelf: 'stretch' } as const;

const text = (key: string) => t(`violationCheck.threeMonthModal.${key}`);

interface ViolationCheckerThreeModalProps {
  visible: boolean;
  isBusy: boolean;
  onPressLaterButton: () => void;
  onPressUseButtonHandler: () => void;
}

/** Offers to look at a man's reports for three months in place of one. */
export const ViolationCheckerThreeModal = ({
  visible,
  isBusy,
  onPressLaterButton,
  onPressUseButtonHandler,
}: ViolationCheckerThreeModalProps) => (
  <FadeModal name={text('Title')} isVisible={visible} onDismiss={onPressLaterButton}>
    <StyledModalView>
      <StyledTitle>{text('Title')}</StyledTitle>
      <StyledImage source={points} />
      <StyledConsume>{text('Consume')}</StyledConsume>
      <StyledCaption>{text('Caption')}</StyledCaption>
      <NextButton loading={isBusy} onPress={onPressUseButtonHandler} style={wide}>
        {text('User')}
      </NextButton>
      <TextButton text={text('Late')} textColor={colors.modalLaterText.hex} onPress={onPressLaterButton} />
    </StyledModalView>
  </FadeModal>
);
