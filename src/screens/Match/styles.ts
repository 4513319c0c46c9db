/*
 * Lays out the match screen's checkbox row and places its page dots, with most sizes in multiples
 * of `unit` and colours and type from the theme.
 */
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledPressable = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  min-height: 44px;
  margin-top: ${4 * unit}px;
`;

export const StyledCheckbox = styled.View`
  width: ${8 * unit}px;
  height: ${8 * unit}px;
`;

/**
 * Shrinks, so that a long translation wraps inside the row and doesn't run past its edge.
 */
export const StyledCheckboxText = styled(Text)`
  flex-shrink: 1;
  margin-left: ${3 * unit}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/** Between the button and the window's edge. */
export const StyledDots = styled.View`
  position: absolute;
  right: 0;
  bottom: ${10 * unit}px;
  left: 0;
`;
