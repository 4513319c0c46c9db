/*
 * Shows, when a member wants to close a banner, the plan that would rid them of advertisements or
 * bring them nearer to that. The profile in the store is turned into one offer, which fixes the
 * texts, the billing page and the colour of the band together. The button opens that page, along
 * with the position of the banner that led there, and then asks the caller to close the card.
 * Visibility belongs to the caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import top from '@assets/icons/applovinmax/top.webp';

import { Gender } from '@/api/gender';
import { CardModal } from '@/components/CardModal/CardModal';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { accessFromOf, type PositionType } from './positions';
import { TestId } from './testId';

const { colors, fontSizes, fontWeights } = theme;

const StyledBand = styled(LinearGradient)`
  align-items: center;
  padding: ${unit * 5}px ${unit * 8}px;
`;
/**
 * Height is worked out from the width by the picture's ratio of 1.975: 70 units wide, about 35.4
 * high.
 */
const StyledPicture = styled.Image.attrs({ resizeMode: 'contain' })`
  width: ${unit * 70}px;
  height: ${(unit * 70) / 1.975}px;
`;
const StyledTitle = styled(Text)`
  margin-top: ${unit * 3}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
const StyledBody = styled.View`
  padding: ${unit * 8}px;
`;
const StyledDescription = styled(Text)`
  margin-bottom: ${unit * 8}px;
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${fontSizes.small.pixels * 1.6}px;
`;
/**
 * Purple is the band for men's offers, pink the one for women's.
 */
const purple = [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex] as const;
const pink = [colors.quorelPinkGradientStart.hex, colors.quorelPinkGradientEnd.hex] as const;

/** The plan that brings this member further; none for those who see no advertisements anyway. */
function offerFor(profile: Partial<MyProfile>) {
  // The order of the checks matters for men: having no plan is asked first and wins, then gold
  // ends the matter, and whoever is left has a plan below gold. So a man with noChargingMember is
  // led to PurchaseNormalCharging, and one with neither flag to PurchaseGold.
  const { PurchaseNormalCharging, PurchaseGold, PurchaseQuorelPlus } = BillingWebPageDictionary;
  if (profile.gender === Gender.Man) {
    if (profile.noChargingMember) {
      return { texts: 'male.noChargingMember', page: PurchaseNormalCharging, band: purple };
    }
    if (profile.goldChargingMember) return undefined;
    return { texts: 'male.normalChargingMember', page: PurchaseGold, band: purple };
  }
  // A profile without a gender, such as the empty one used before the profile is there, also ends
  // here without an offer.
  if (profile.gender !== Gender.Woman || profile.quorelPlusMember) return undefined;
  return { texts: 'female.noChargingMember', page: PurchaseQuorelPlus, band: pink };
}

interface CloseOverviewModalProps {
  visible: boolean;
  positionType: PositionType;
  onPressCloseButton: () => void;
}

/** Tells who wants to be rid of advertisements which plan does it. */
export function CloseOverviewModal({ visible, positionType, onPressCloseButton }: CloseOverviewModalProps) {
  // Without an offer the card gets an empty name and no content.
  const offer = offerFor(useAppSelector(myProfileSelector) ?? {});
  // For a woman without the plus membership, 'Title' becomes
  // 'applovinMax.closeModal.female.noChargingMember.Title'. It is called only where there is an
  // offer.
  const text = (part: string) => t(`applovinMax.closeModal.${offer?.texts}.${part}`);
  return (
    <CardModal
      name={offer ? text('Title') : ''}
      isVisible={visible}
      onPressCloseButton={onPressCloseButton}
      onDismiss={onPressCloseButton}
      testID={TestId.AgeCertificationOverviewModal}
    >
      {offer && (
        <>
          <StyledBand colors={offer.band}>
            <StyledPicture source={top} />
            <StyledTitle>{text('Title')}</StyledTitle>
          </StyledBand>
          <StyledBody>
            <StyledDescription>{text('Description')}</StyledDescription>
            <NextButton
              testID={TestId.DetailButton}
              onPress={() => {
                // The position becomes the origin reported to billing, so a new position needs its
                // entry in accessFromOf; the Record type enforces that.
                openBilling(offer.page, accessFromOf[positionType]);
                // Opening the page doesn't hide the card, so the caller is told to, by the same
                // callback as the cross.
                onPressCloseButton();
              }}
            >
              {text('DetailButtonTitle')}
            </NextButton>
          </StyledBody>
        </>
      )}
    </CardModal>
  );
}
