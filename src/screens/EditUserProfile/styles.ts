/*
 * Holds the shared look of the editing screens: the scroller, sections, rows, titles and the
 * badge. Spacing is counted in multiples of `unit`, and sections and rows take the same `margin`
 * at their sides, so that their contents line up.
 */
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/** Between the screen's edge and what stands on it. */
export const margin = 10 * unit;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

/**
 * The padding belongs to the content, not to the scroller: the last row can be scrolled clear of
 * the lower edge, while the scrolling area itself keeps its full height.
 */
export const StyledScroller = styled(ScrollView).attrs({
  contentContainerStyle: { paddingBottom: 30 * unit },
})`
  flex: 1;
`;

export const StyledSection = styled.View`
  padding: ${12 * unit}px ${margin}px;
`;

export const StyledDivider = styled.View`
  height: ${4 * unit}px;
  background-color: ${colors.backgroundColor.hex};
`;

/**
 * May shrink, so that a long title wraps instead of pushing its neighbours out of the row.
 */
export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  flex-shrink: 1;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledCaption = styled(Text).attrs(balanced)`
  margin-top: ${3 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${9 * unit}px;
`;

/** A line that leads somewhere. */
export const StyledRow = styled(Pressable)`
  min-height: ${30 * unit}px;
  flex-direction: row;
  align-items: center;
  padding: ${5 * unit}px ${margin}px;
`;

/**
 * Takes all the width that is left, which keeps the arrow at the far end.
 */
export const StyledRowText = styled(Text)`
  flex: 1;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

export const StyledArrow = styled(Image)`
  width: ${6 * unit}px;
  height: ${6 * unit}px;
  margin-left: ${4 * unit}px;
`;

/**
 * Keeps its width while the title beside it gives way. Without the hidden overflow, iOS would
 * paint the background of a text past its round corners.
 */
export const StyledBadge = styled(Text).attrs({ numberOfLines: 1 })`
  flex-shrink: 0;
  margin-left: ${4 * unit}px;
  padding: ${unit}px ${4 * unit}px;
  border-radius: ${4 * unit}px;
  overflow: hidden;
  color: ${colors.white.hex};
  background-color: ${colors.darkGray.hex};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
