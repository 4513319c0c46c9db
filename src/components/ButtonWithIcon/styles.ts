/*
 * Styles the button as a row of icon and label, with sizes in multiples of the theme's unit.
 */
import { Image } from 'react-native';
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { bold } = theme.fontWeights;

/**
 * At its least width of 76 units, 20 go to the padding and 12 to the icon and the gap after it,
 * which leaves 44 for the label.
 */
export const ButtonWithIconWrapper = styled(Pressable)`
  min-width: ${76 * unit}px;
  align-self: flex-start;
  height: ${19 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: 0 ${10 * unit}px;
  background-color: ${theme.colors.quorelPurple.hex};
  border-radius: ${2.5 * unit}px;
`;

export const StyledIconWrapper = styled.View`
  width: ${10 * unit}px;
  justify-content: center;
`;

/**
 * The height follows from the width, so the icon fills a square of 10 units.
 */
export const StyledIcon = styled(Image)`
  width: 100%;
  height: auto;
  aspect-ratio: 1;
`;

export const StyledButtonWithIconText = styled(Text)`
  margin-left: ${2 * unit}px;
  color: ${theme.colors.white.hex};
  font-family: ${bold.fontName};
  font-size: ${theme.fontSizes.smaller.pixels}px;
  font-weight: ${bold.numerical};
  letter-spacing: ${0.3 * unit}px;
`;
