import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const white = colors.white.hex;
const blend = [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex] as const;
const reversed = [blend[1], blend[0]] as const;

export const StyledBanner = styled(LinearGradient).attrs<{ $isFinished?: boolean }>(({ $isFinished }) => ({
  colors: $isFinished ? reversed : blend,
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
}))<{ $isFinished?: boolean }>`
  flex-direction: row;
  align-items: center;
  min-height: ${35 * unit}px;
  margin: ${6 * unit}px ${8 * unit}px 0;
  padding: ${4 * unit}px ${8 * unit}px;
  border-radius: ${6 * unit}px;
`;

export const StyledFlame = styled(Image)`
  width: ${14 * unit}px;
  height: ${18 * unit}px;
  margin-right: ${5 * unit}px;
`;

export const StyledProgress = styled.View`
  flex: 1;
`;

export const StyledTitle = styled(Text)`
  margin-bottom: ${3 * unit}px;
  color: ${white};
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledBar = ProgressBar;

export const StyledRemainText = styled(Text)`
  margin-left: ${6 * unit}px;
  color: ${white};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledRemain = styled(Text)`
  color: ${white};
  font-size: ${fontSizes.medium.pixels}px;
  font-variant: tabular-nums;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledFinishedText = styled(Text)`
  flex: 1;
  color: ${white};
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledReboost = styled(Pressable)`
  min-width: ${50 * unit}px;
  min-height: 44px;
  align-items: center;
  justify-content: center;
  margin-left: ${5 * unit}px;
  padding: 0 ${7 * unit}px;
  border-radius: 22px;
  background-color: ${white};
`;

export const StyledReboostText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-weight: ${fontWeights.bold.numerical};
`;
