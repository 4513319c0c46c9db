/*
 * Draws a short text, which the caller has already translated, in white on a coloured pill.
 */
import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

/**
 * The height is fixed, so the text has to fit on one line. A radius of 8 units is more than half
 * of the 11, which makes the ends fully round.
 */
const StyledGoldMemberBadgeWrapper = styled.View`
  height: ${11 * unit}px;
  justify-content: center;
  margin-top: ${unit}px;
  padding: 0 ${5 * unit}px;
  background-color: ${theme.colors.filterGoldBadge.hex};
  border-radius: ${8 * unit}px;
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
