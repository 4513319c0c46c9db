import check from '@assets/backgrounds/self_certification/check_with_circle.webp';

import { t } from '@/localization/translate';

import { StyledBadge, StyledBadgeText, StyledCheck, StyledRow, StyledRowLabel } from './styles';

interface PhotoRowProps {
  label: string;
  isTaken: boolean;
  onPress: () => void;
}

/** One photo that the member still has to take, or may take anew. */
export const PhotoRow = ({ label, isTaken, onPress }: PhotoRowProps) => (
  <StyledRow
    accessibilityLabel={isTaken ? `${label}, ${t('selfCertification.Taken')}` : label}
    onPress={onPress}
  >
    <StyledRowLabel>{label}</StyledRowLabel>
    {isTaken && <StyledCheck source={check} />}
    <StyledBadge>
      <StyledBadgeText>{t('selfCertification.Upload')}</StyledBadgeText>
    </StyledBadge>
  </StyledRow>
);
