import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';

import arrow from '@assets/icons/arrow-right.webp';
import complete from '@assets/icons/edit_profile/check_with_circle.webp';
import incomplete from '@assets/icons/edit_profile/check_with_circle_gray.webp';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import {
  isAllEnteredBasicProfile,
  isAllEnteredOtherProfile,
  isWritten,
  percentageEnteredBasicProfile,
  percentageEnteredOtherProfile,
} from '@/features/editProfile/completion';
import { myProfileSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { editUnlessPending } from './pendingAlert';
import { ReviewBadge } from './ReviewBadge';
import { margin, StyledArrow, StyledRow, StyledRowText, StyledTitle } from './styles';
import { TestId } from './testId';

const StyledHeading = styled(StyledTitle)`
  padding: ${10 * unit}px ${margin}px ${3 * unit}px;
`;

const StyledCheck = styled(Image)`
  width: ${11 * unit}px;
  height: ${11 * unit}px;
  margin-right: ${5 * unit}px;
`;

const StyledPercentage = styled(Text)<{ $isComplete: boolean }>`
  color: ${({ $isComplete }) => theme.colors[$isComplete ? 'greyText' : 'quorelPurple'].hex};
  font-size: ${theme.fontSizes.small.pixels}px;
  font-weight: ${theme.fontWeights.bold.numerical};
`;

interface SetupRowProps {
  name: 'EditIntroduction' | 'EditBasicProfile' | 'EditOtherProfile';
  isComplete: boolean;
  onPress: () => void;
  children: ReactNode;
}

const SetupRow = ({ name, isComplete, onPress, children }: SetupRowProps) => (
  <StyledRow testID={TestId[name]} onPress={onPress}>
    <StyledCheck source={isComplete ? complete : incomplete} resizeMode="contain" />
    <StyledRowText>{t(`editUserProfile.SetupProfile.${name}`)}</StyledRowText>
    {children}
    <StyledArrow source={arrow} resizeMode="contain" />
  </StyledRow>
);

/** The texts and items of the profile, and how complete they are. */
export function SetupProfileView() {
  const profile = useAppSelector(myProfileSelector);
  const isBasicComplete = isAllEnteredBasicProfile(profile);
  const isOtherComplete = isAllEnteredOtherProfile(profile);
  return (
    <View testID="SetupProfileViewWrapper">
      <StyledHeading>{t('editUserProfile.SetupProfile.Title')}</StyledHeading>
      <SetupRow
        name="EditIntroduction"
        isComplete={isWritten(profile?.comment)}
        onPress={() => editUnlessPending(profile?.comment, () => navigateTo(RouteName.EditIntroduction))}
      >
        <ReviewBadge text={profile?.comment} />
      </SetupRow>
      <SetupRow
        name="EditBasicProfile"
        isComplete={isBasicComplete}
        onPress={() => navigateTo(RouteName.EditBasicProfile)}
      >
        <StyledPercentage $isComplete={isBasicComplete}>
          {percentageEnteredBasicProfile(profile)}%
        </StyledPercentage>
      </SetupRow>
      <SetupRow
        name="EditOtherProfile"
        isComplete={isOtherComplete}
        onPress={() => navigateTo(RouteName.EditOtherProfile)}
      >
        <StyledPercentage $isComplete={isOtherComplete}>
          {percentageEnteredOtherProfile(profile)}%
        </StyledPercentage>
      </SetupRow>
    </View>
  );
}
