import styled from 'styled-components/native';

import preview from '@assets/images/feedback/preview.webp';

import { balanced } from '@/components/balanced';
import { GoldIcon } from '@/components/BadgeIcon/BadgeIcon';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledWrapper = styled.View`
  align-items: center;
  padding: ${10 * unit}px ${8 * unit}px;
`;

const StyledRowWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${3 * unit}px;
`;

const StyledGoldHeaderText = styled(Text).attrs(balanced)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

const StyledGoldFooterText = styled(Text).attrs(balanced)`
  margin-bottom: ${8 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
  text-align: center;
`;

const StyledGoldPreview = styled(Image).attrs({ resizeMode: 'contain' })`
  width: 80%;
  aspect-ratio: 1.4;
  margin: ${8 * unit}px 0;
`;

const button = { alignSelf: 'stretch', backgroundColor: colors.goldBackGround.hex } as const;

/** Free members pay for the first time before they can rise to gold. */
function offerGold(): void {
  const me = myProfileSelector(getState());
  const { PurchaseGold, PurchaseNormalCharging } = BillingWebPageDictionary;
  const open = () =>
    openBilling(
      me?.normalChargingMember ? PurchaseGold : PurchaseNormalCharging,
      AccessFrom.FeedbackStatistics,
    );
  if (!me?.noChargingMember) return open();
  showAlert(
    t('mainUserProfile.alerts.noChargingMember.Header'),
    t('mainUserProfile.alerts.noChargingMember.Body'),
    [
      { text: t('common.Close'), style: 'cancel' },
      { text: t('common.SeeMore'), onPress: open },
    ],
    { cancelable: false },
  );
}

const text = (key: string) => t(`feedbackCheck.modal.goldPlan.${key}`);

/** What men without the gold plan see in place of the date feedback. */
export const GoldPlan = () => (
  <StyledWrapper>
    <StyledRowWrapper>
      <GoldIcon iconSize={10.5} />
      <StyledGoldHeaderText accessibilityRole="header">{text('Title')}</StyledGoldHeaderText>
    </StyledRowWrapper>
    <StyledGoldPreview source={preview} />
    <StyledGoldHeaderText>{text('Title2')}</StyledGoldHeaderText>
    <StyledGoldFooterText>{text('Caption')}</StyledGoldFooterText>
    <NextButton style={button} onPress={offerGold}>
      {text('Button')}
    </NextButton>
  </StyledWrapper>
);
