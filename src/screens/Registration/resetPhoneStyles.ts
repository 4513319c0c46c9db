/*
 * Styles for a screen with a back button, a heading and a single underlined input. Sizes are
 * mostly multiples of the theme's unit, so they change together with it.
 */
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { InputWithoutBorder } from '@/components/InputWithoutBorder/InputWithoutBorder';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The touch area stays at 44px whatever the unit is, larger than its icon needs; the negative left
 * margin moves it towards the screen's edge.
 */
export const StyledBackButton = styled(Pressable)`
  width: 44px;
  height: 44px;
  margin: ${unit * 2}px 0 0 ${unit * -4}px;
  align-items: center;
  justify-content: center;
`;

export const StyledBackIcon = styled(Image)`
  width: ${unit * 10}px;
  height: ${unit * 10}px;
`;

export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin: ${unit * 10}px 0 ${unit * 15}px;
  font-size: ${fontSizes.largest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledInput = styled(InputWithoutBorder)`
  min-height: ${unit * 24}px;
  border-bottom-width: ${unit}px;
  border-bottom-color: ${colors.placeholder.hex};
  outline-width: 0;
  outline-style: solid;
`;
