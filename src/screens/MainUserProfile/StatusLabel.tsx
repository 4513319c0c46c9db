import { Image } from 'react-native';
import styled from 'styled-components/native';

import quorelPlus from '@assets/icons/quorel_plus_icon.webp';

import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { isJapan, type Country } from '@/api/servers';
import { fittedFontSize } from '@/components/fittedFontSize';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/** For a text in one of three columns, inside its pill. */
const room = (Layout.screen.width - 30 * unit) / 3 - 12 * unit;
const leastSize = 10;

const label = (textKey?: string) => ({
  // Looked up at each reading, so that the text follows the language.
  get statusText() {
    return textKey ? t(`mainUserProfile.${textKey}`) : '';
  },
  statusBackGroundColor: colors.backgroundColor,
  statusTextColor: colors.primaryText,
});

const labels = {
  AgeUnconfirmed: label('AgeUnconfirmed'),
  AgePending: label('UnderReview'),
  AgeConfirmed: label('AgeConfirmed'),
  Empty: label(),
};

const labelOf: Partial<Record<ReviewStatus, keyof typeof labels>> = {
  [ReviewStatus.Blanked]: 'AgeUnconfirmed',
  [ReviewStatus.Pending]: 'AgePending',
  [ReviewStatus.Accepted]: 'AgeConfirmed',
};

/** Only Japan asks for proof of age: elsewhere it counts as given. A refused proof has to be sent again. */
function conbinedAgeStatus(ageStatus: ReviewStatus | undefined, country: Country): ReviewStatus | undefined {
  if (!isJapan(country)) return ReviewStatus.Accepted;
  return ageStatus === ReviewStatus.Rejected ? ReviewStatus.Blanked : ageStatus;
}

/** How far a woman's proof of age has come; men aren't told here. */
export function configureStatusLabel(
  gender: Gender | undefined,
  ageStatus: ReviewStatus | undefined,
  country: Country,
) {
  const age = gender === Gender.Woman ? conbinedAgeStatus(ageStatus, country) : undefined;
  return labels[(age && labelOf[age]) || 'Empty'];
}

const MyPageStatusLabelWrapper = styled.View`
  flex: 1;
  min-height: 44px;
  margin: 0 ${unit * 2}px ${unit * 2}px;
`;
const StyledTitleText = styled(Text)`
  color: ${colors.quorelPink.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${fontSizes.smaller.pixels + 3}px;
  letter-spacing: 0.3px;
  text-align: center;
`;
const StyledValueWrapper = styled.View<{ $background?: string }>`
  min-height: 22px;
  padding: 2px ${unit * 2}px;
  align-items: center;
  justify-content: center;
  border-radius: 11px;
  ${({ $background }) => $background && `background-color: ${$background};`}
`;
const StyledValueText = styled(Text)<{ $color: string; $size: number }>`
  color: ${({ $color }) => $color};
  font-size: ${({ $size }) => $size}px;
  font-weight: ${fontWeights.medium.numerical};
  line-height: ${({ $size }) => $size + 2}px;
  text-align: center;
`;
const StyledQuorelPlusIcon = styled(Image)`
  width: ${unit * 40}px;
  height: ${unit * 10}px;
  margin-top: ${unit * 2}px;
`;

export interface StatusLabelProps {
  testID?: string;
  gender?: Gender;
  ageStatus?: ReviewStatus;
  country: Country;
  quorelPlusMember?: boolean;
}

export function StatusLabel({ testID, gender, ageStatus, country, quorelPlusMember }: StatusLabelProps) {
  const { statusText, statusBackGroundColor, statusTextColor } = configureStatusLabel(
    gender,
    ageStatus,
    country,
  );
  return (
    <MyPageStatusLabelWrapper testID={testID}>
      <StyledTitleText>{t('mainUserProfile.Status')}</StyledTitleText>
      {quorelPlusMember ? (
        <StyledValueWrapper>
          <StyledQuorelPlusIcon source={quorelPlus} resizeMode="contain" accessibilityLabel="quorel plus" />
        </StyledValueWrapper>
      ) : (
        <StyledValueWrapper $background={statusBackGroundColor.hex}>
          <StyledValueText
            $color={statusTextColor.hex}
            // Two lines are easier to read than one that is smaller still.
            $size={Math.max(leastSize, fittedFontSize(statusText, room, fontSizes.smaller.pixels))}
            numberOfLines={2}
          >
            {statusText}
          </StyledValueText>
        </StyledValueWrapper>
      )}
    </MyPageStatusLabelWrapper>
  );
}
