/*
 * Styles the recommendation list, its rows and the like button that floats above it. The button is
 * positioned over the list and takes no room there, so the list's footer has to reserve that
 * space. Heights of the two therefore belong together.
 */
import styled from 'styled-components/native';
import { LinearGradient } from 'expo-linear-gradient';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights, boxShadow } = theme;

export const StyledScene = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const StyledSelectedCount = styled(Text)`
  padding: ${5 * unit}px ${10 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
  text-align: right;
`;

/**
 * Lets the last row scroll clear of the floating button. The button stands 10 units up and is at
 * least 25 high, 35 in all, which leaves 10 units of the 45 as a gap.
 */
export const StyledEnd = styled.View`
  height: ${45 * unit}px;
`;

export const StyledSkeletons = styled.View`
  padding: ${5 * unit}px ${10 * unit}px;
`;

/**
 * The right padding is smaller because the check area brings 10 px of empty space around its icon.
 */
export const StyledRow = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${5 * unit}px ${4 * unit}px ${5 * unit}px ${10 * unit}px;
`;

/**
 * Takes all the width up to the mark, so a tap on the empty part of the row opens the profile too.
 */
export const StyledMember = styled(Pressable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  gap: ${6 * unit}px;
`;

/**
 * Bounds the width of the name, which is shrunk to fit on one line and needs a limit to fit into.
 */
export const StyledTexts = styled.View`
  flex: 1;
  gap: ${2 * unit}px;
`;

export const StyledName = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledIncome = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

/**
 * The press area is larger than the 28 px icon it centres: (48 - 28) / 2 leaves 10 px on each side
 * for the finger.
 */
export const StyledCheck = styled(Pressable)`
  width: 48px;
  height: 48px;
  align-items: center;
  justify-content: center;
`;

export const StyledCheckIcon = styled(Image)`
  width: 28px;
  height: 28px;
`;

/**
 * Set against the scene, not the list, so the button stays in place while the members scroll
 * beneath it.
 */
export const StyledButtonPlace = styled.View`
  position: absolute;
  right: 24px;
  bottom: ${10 * unit}px;
  left: 24px;
`;

/**
 * The radius is half of the 25 unit minimum height, which gives fully round ends. The hidden
 * overflow clips the gradient inside to that shape.
 */
export const StyledLikeButton = styled(Pressable)`
  border-radius: ${12.5 * unit}px;
  overflow: hidden;
  box-shadow: ${boxShadow.general};
  elevation: 6;
`;

/**
 * A minimum, so that the button can grow with enlarged text.
 */
export const StyledLikeGround = styled(LinearGradient)`
  min-height: ${25 * unit}px;
  align-items: center;
  justify-content: center;
`;

export const StyledLikeText = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
