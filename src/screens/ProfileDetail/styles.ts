import styled from 'styled-components/native';

import { FadeInView } from '@/components/FadeInView/FadeInView';
import { Image } from '@/components/Image/Image';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledWrapper = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

/** Lie over the photo and keep their place while it scrolls away. */
export const StyledHeader = styled.View<{ $top: number }>`
  position: absolute;
  top: ${({ $top }) => $top + 3 * unit}px;
  right: ${4 * unit}px;
  left: ${4 * unit}px;
  flex-direction: row;
  justify-content: space-between;
`;

/** Light arrows would be lost on a bright photo, and on the texts below it. */
export const StyledHeaderButton = styled(RoundButton)`
  width: 44px;
  justify-content: center;
  background-color: ${colors.strongBlack.rgba(0.5)};
`;

export const StyledHeaderIcon = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
  tint-color: ${colors.white.hex};
`;

/** Below the header's buttons, once the photo with its name has gone up. */
export const StyledTitleBar = styled(FadeInView)<{ $top: number }>`
  position: absolute;
  top: 0;
  right: 0;
  left: 0;
  height: ${({ $top }) => $top + 28 * unit}px;
  padding: ${({ $top }) => $top}px ${34 * unit}px 0;
  align-items: center;
  justify-content: center;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.dividerColor.hex};
  background-color: ${colors.white.hex};
`;

export const StyledTitle = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledFailure = styled.View`
  align-items: center;
  padding: ${16 * unit}px;
`;

export const StyledFailureText = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
  text-align: center;
`;

export const StyledOfficialBand = styled.View<{ $top: number }>`
  padding: ${({ $top }) => $top + 4 * unit}px ${28 * unit}px ${4 * unit}px;
  align-items: center;
  justify-content: center;
  min-height: ${28 * unit}px;
  background-color: ${colors.quorelPurple.hex};
`;

export const StyledOfficialText = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledRawMediaButton = styled(RoundButton)`
  position: absolute;
  right: ${5 * unit}px;
  bottom: ${12 * unit}px;
  padding: 0 ${7 * unit}px;
  background-color: ${colors.quorelPurple.hex};
`;

export const StyledRawMediaText = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledSummary = styled.View`
  padding: ${7 * unit}px ${8 * unit}px ${6 * unit}px;
`;

export const StyledLine = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const StyledName = styled(Text)`
  flex-shrink: 1;
  margin-right: ${3 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledPlace = styled(Text)`
  margin-right: ${3 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
`;

export const StyledBadge = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
  margin-right: ${2 * unit}px;
`;

export const StyledStatus = styled(StyledLine)`
  min-height: ${10 * unit}px;
  margin-top: ${2 * unit}px;
`;

export const StyledLikes = styled(StyledLine)`
  margin-left: ${8 * unit}px;
`;

export const StyledHeart = styled(Image)`
  width: ${8 * unit}px;
  height: ${8 * unit}px;
  margin-right: ${2 * unit}px;
`;

export const StyledCount = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.medium.numerical};
`;

/** Before it has arrived it already takes its place. */
export const StyledComment = styled(StyledLine)<{ $isAwaited: boolean }>`
  min-width: ${({ $isAwaited }) => ($isAwaited ? 55 : 0)}%;
  align-self: flex-start;
  margin-top: ${5 * unit}px;
  padding: ${4 * unit}px ${6 * unit}px;
  border-radius: ${9 * unit}px;
  border-top-left-radius: ${2 * unit}px;
  background-color: ${colors.statusButtonBackground.hex};
`;

export const StyledCommentIcon = styled(Image)`
  width: ${8 * unit}px;
  height: ${8 * unit}px;
  margin-right: ${3 * unit}px;
`;

export const StyledCommentText = styled(Text)`
  flex-shrink: 1;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

export const StyledMessage = styled.View`
  margin: ${7 * unit}px ${8 * unit}px 0;
  padding: ${6 * unit}px ${7 * unit}px;
  border-radius: ${6 * unit}px;
  background-color: ${colors.palePink.hex};
`;

export const StyledMessageTitle = styled(Text)`
  margin-bottom: ${2 * unit}px;
  color: ${colors.quorelPink.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledMessageText = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
`;

export const StyledStrip = styled.View`
  min-height: ${36 * unit}px;
`;

export const StyledSkeletons = styled.View`
  flex-direction: row;
  gap: ${4 * unit}px;
  padding: 0 ${8 * unit}px;
`;

/** Keeps the last texts clear of what lies at the lower edge. */
export const StyledEnd = styled.View`
  height: ${69 * unit}px;
`;
