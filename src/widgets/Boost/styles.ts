import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const purple = colors.quorelPurple.hex;
const white = colors.white.hex;

// The kinds and their prices

export const StyledKind = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: ${28 * unit}px;
  padding: ${3 * unit}px 0;
  border: 0 solid ${colors.dividerColor.hex};
  border-bottom-width: 1px;
`;

export const StyledKindText = styled.View`
  flex: 1;
  align-items: flex-start;
  padding-right: ${3 * unit}px;
`;

export const StyledFlames = styled.View`
  flex-direction: row;
`;

export const StyledFlame = styled(Image)`
  width: ${5 * unit}px;
  height: ${7 * unit}px;
`;

export const StyledKindName = styled(Text)`
  color: ${colors.boostListText.hex};
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledDuration = styled.View`
  margin-top: ${unit}px;
  padding: ${unit}px ${4 * unit}px;
  border-radius: ${6 * unit}px;
  background-color: ${colors.statusButtonBackground.hex};
`;

export const StyledDurationText = styled(Text)`
  color: ${purple};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

const priceWidth = 42 * unit;
const badgePadding = 4 * unit;
/** For the words of the badge, within its border. */
export const badgeRoom = priceWidth - 2 * badgePadding - 2;

export const StyledPriceColumn = styled.View`
  width: ${priceWidth}px;
`;

export const StyledPrice = styled(Pressable)<{ $isFilled: boolean }>`
  min-height: ${22 * unit}px;
  align-items: center;
  justify-content: center;
  border: 1px solid ${purple};
  border-radius: ${11 * unit}px;
  background-color: ${({ $isFilled }) => ($isFilled ? purple : white)};
`;

export const StyledPriceText = styled(Text)<{ $isFilled: boolean }>`
  color: ${({ $isFilled }) => ($isFilled ? white : purple)};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledBadge = styled.View`
  position: absolute;
  top: ${-7 * unit}px;
  align-self: center;
  padding: ${unit}px ${badgePadding}px;
  border: 1px solid ${white};
  border-radius: ${6 * unit}px;
  background-color: ${colors.quorelPink.hex};
`;

export const StyledBadgeText = styled(Text)`
  color: ${white};
  font-weight: ${fontWeights.bold.numerical};
`;

// The dialog that offers them

export const StyledCard = styled.View`
  width: ${170 * unit}px;
  max-width: 92%;
  max-height: 84%;
  overflow: hidden;
  border-radius: ${8 * unit}px;
  background-color: ${white};
`;

export const StyledHeader = styled(Image)`
  width: 100%;
  aspect-ratio: ${560 / 269};
`;

export const StyledDescription = styled.View`
  flex-shrink: 1;
  padding: ${6 * unit}px ${8 * unit}px 0;
`;

export const StyledLead = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin-bottom: ${2 * unit}px;
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.4 * fontSizes.medium.pixels}px;
  text-align: center;
`;

export const StyledKinds = styled(ScrollView).attrs({
  alwaysBounceVertical: false,
  // The first badge reaches above its row.
  contentContainerStyle: { paddingTop: 5 * unit },
})`
  flex-shrink: 1;
`;

export const StyledLink = styled(Pressable)`
  min-height: ${26 * unit}px;
  align-items: center;
  justify-content: center;
`;

export const StyledLinkText = styled(Text)`
  color: ${colors.accentBlue.hex};
  font-weight: ${fontWeights.bold.numerical};
`;

// While a boost runs

export const StyledBoosting = styled(LinearGradient).attrs({
  colors: [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
})`
  width: ${147 * unit}px;
  max-width: 92%;
  padding: ${14 * unit}px ${10 * unit}px ${6 * unit}px;
  border-radius: ${8 * unit}px;
`;

export const StyledRocket = styled(Image)`
  align-self: center;
  width: ${48 * unit}px;
  height: ${60 * unit}px;
`;

export const StyledBoostingTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin: ${6 * unit}px 0;
  color: ${white};
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledBoostingText = styled(Text)`
  margin-top: ${3 * unit}px;
  color: ${white};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${1.6 * fontSizes.smaller.pixels}px;
`;

export const StyledBoostingLink = styled(Pressable)`
  min-height: 44px;
  align-items: center;
  justify-content: center;
`;

// Below and in place of them

export const StyledWaiting = styled.View`
  width: ${144 * unit}px;
  height: ${90 * unit}px;
  align-items: center;
  justify-content: center;
`;

export const StyledRetry = styled(NextButton)`
  min-width: ${90 * unit}px;
`;

export const StyledClose = styled(Pressable)`
  margin-top: ${7.5 * unit}px;
  padding: ${4 * unit}px;
`;

export const StyledCloseIcon = styled(Image)`
  width: ${15 * unit}px;
  height: ${15 * unit}px;
`;
