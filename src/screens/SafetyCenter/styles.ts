import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights, boxShadow } = theme;

export const StyledScene = styled.ScrollView`
  flex: 1;
  background-color: ${colors.backgroundGray.hex};
`;

export const content = { padding: 8 * unit, gap: 8 * unit };

export const StyledPanel = styled.View`
  align-items: center;
  padding-bottom: ${8 * unit}px;
  gap: ${6 * unit}px;
  border-radius: ${8 * unit}px;
  background-color: ${colors.white.hex};
  box-shadow: ${boxShadow.card};
  elevation: 4;
`;

export const StyledPicture = styled(Image)`
  width: 100%;
  aspect-ratio: 1.076;
  border-top-left-radius: ${8 * unit}px;
  border-top-right-radius: ${8 * unit}px;
  background-color: ${colors.palePink.hex};
`;

export const StyledBadge = styled(Text)<{ $isGold: boolean }>`
  padding: ${2 * unit}px ${7 * unit}px;
  border-radius: ${8 * unit}px;
  overflow: hidden;
  color: ${colors.white.hex};
  background-color: ${({ $isGold }) => ($isGold ? colors.goldGradientStart : colors.strongBlack).hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledPlus = styled(Image)`
  width: ${60 * unit}px;
  height: ${14 * unit}px;
`;

export const StyledDescription = styled(Text)`
  padding: 0 ${8 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.5 * fontSizes.medium.pixels}px;
  text-align: center;
`;

export const buttonStyle = { alignSelf: 'stretch', marginHorizontal: 8 * unit } as const;
