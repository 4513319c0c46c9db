import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;

const StyledGoldMemberBadgeWrapper = styled.View`
  height: ${11 * base}px;
  justify-content: center;
  margin-top: ${base}px;
  padding: 0 ${5 * base}px;
  background-color: ${theme.colors.filterGoldBadge.hex};
  border-radius: ${8 * base}px;
`;

const StyledGoldMemberBadgeText = styled(Text)`
  color: ${theme.colors.white.hex};
  font-size: ${theme.fontSizes.smallest.pixels}px;
  font-weight: ${theme.fontWeights.bold.numerical};
`;

/** Beside a search filter that only gold members may use. */
export const FilterGoldMemberBadge = ({ badgeText }: { badgeText: string }) => (
  <StyledGoldMemberBadgeWrapper>
    <StyledGoldMemberBadgeText>{badgeText}</StyledGoldMemberBadgeText>
  </StyledGoldMemberBadgeWrapper>
);
