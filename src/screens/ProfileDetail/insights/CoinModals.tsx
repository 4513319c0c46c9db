import type { ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import arrow from '@assets/icons/arrow-right.webp';
import scales from '@assets/images/feedback/coin_modal/top.webp';
import reports from '@assets/images/violation_checker/violation_checker_modal_bg_ja.webp';

import { balanced } from '@/components/balanced';
import { CardCloseButton } from '@/components/CardModal/CardCloseButton';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { isPlanUnsureSelector } from '@/features/mainUserProfile/selectors';
import { fetchSafetyCheckRequest, openFeedbackStatisticRequested } from '@/features/profileDetail/actions';
import { SafetyCheckTerm } from '@/features/profileDetail/safetyCheckTerm';
import {
  feedbackStatisticsRequestingSelector,
  safetyCheckRequestingSelector,
} from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { StyledArrow, StyledPlus, StyledPlusText } from './styles';

const { colors, fontSizes, fontWeights } = theme;

const StyledModalView = styled.View`
  width: 84%;
  max-width: ${180 * unit}px;
  overflow: hidden;
  border-radius: ${8 * unit}px;
  background-color: ${colors.white.hex};
`;

const StyledBottomView = styled.View`
  padding: ${7 * unit}px ${8 * unit}px;
`;

const StyledCaption = styled(Text).attrs(balanced)`
  margin-bottom: ${4 * unit}px;
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

const StyledSmallCaption = styled(Text).attrs(balanced)`
  margin: ${3 * unit}px 0;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  text-align: center;
`;

export interface CoinModalProps {
  visible: boolean;
  /** The man whom it is about. */
  userId: number;
  onPressCloseButton: () => void;
  /** The term is paid for. */
  onBought: () => void;
}

interface CardProps extends Omit<CoinModalProps, 'userId' | 'onBought'> {
  picture: ImageSourcePropType;
  /** The section of the dictionary that holds its texts. */
  texts: string;
  captions: readonly string[];
  isBusy: boolean;
  onSubmit: () => void;
}

/** Offers a woman a month of what the service knows of a man, for points or with the plus membership. */
function Card({ visible, picture, texts, captions, isBusy, onSubmit, onPressCloseButton }: CardProps) {
  const text = (key: string) => t(`${texts}.${key}`);
  // She may come back with the plus membership, and have nothing to pay.
  const isPlanUnsure = useAppSelector(isPlanUnsureSelector);
  return (
    <FadeModal name={text(captions[0] ?? '')} isVisible={visible} onDismiss={onPressCloseButton}>
      <StyledModalView>
        <FullWidthImage source={picture} />
        <StyledBottomView>
          {captions.map((key) => (
            <StyledCaption key={key}>{text(key)}</StyledCaption>
          ))}
          <NextButton loading={isBusy || isPlanUnsure} onPress={onSubmit}>
            {text('Submit')}
          </NextButton>
          <StyledSmallCaption>{text('Caption2')}</StyledSmallCaption>
          <Pressable
            accessibilityRole="link"
            onPress={() => openBilling(BillingWebPageDictionary.PurchaseQuorelPlus)}
          >
            <StyledPlus>
              <StyledPlusText>{text('QuorelPlusLink')}</StyledPlusText>
              <StyledArrow source={arrow} />
            </StyledPlus>
          </Pressable>
          <TextButton
            text={text('GotoProfile')}
            onPress={() => navigateTo(RouteName.EditUserProfileNavigator)}
          />
        </StyledBottomView>
      </StyledModalView>
      <CardCloseButton onPress={onPressCloseButton} />
    </FadeModal>
  );
}

const { SafetyCheckOneMonth } = SafetyCheckTerm;

/** Before a woman sees what was reported about a man. */
export function ViolationCheckerCoinModal({ userId, onBought, ...modal }: CoinModalProps) {
  const dispatch = useAppDispatch();
  return (
    <Card
      {...modal}
      picture={reports}
      texts="violationCheck.modal"
      captions={['Caption1']}
      isBusy={useAppSelector(safetyCheckRequestingSelector(userId))}
      onSubmit={() =>
        dispatch(fetchSafetyCheckRequest(userId, SafetyCheckOneMonth, (succeeded) => succeeded && onBought()))
      }
    />
  );
}

/** Before a woman sees how dates with a man went. */
export function FeedbackStatisticCoinModal({ userId, onBought, ...modal }: CoinModalProps) {
  const dispatch = useAppDispatch();
  return (
    <Card
      {...modal}
      picture={scales}
      texts="feedbackCheck.coinModal"
      captions={['Caption1', 'Caption3']}
      isBusy={useAppSelector(feedbackStatisticsRequestingSelector(userId))}
      onSubmit={() => dispatch(openFeedbackStatisticRequested(userId, SafetyCheckOneMonth, onBought))}
    />
  );
}
