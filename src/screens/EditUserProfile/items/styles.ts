/*
 * Styles for the rows and headings of the item lists, built on the screen's shared ones.
 */
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

import { margin, StyledRow, StyledTitle } from '../styles';

const { colors, fontSizes } = theme;

export const StyledHeading = styled(StyledTitle)`
  padding: ${12 * unit}px ${margin}px ${3 * unit}px;
`;

/**
 * The margin at the sides, in place of padding, keeps the dividing line off the screen's edges.
 */
export const StyledItemRow = styled(StyledRow)`
  margin: 0 ${margin}px;
  padding: ${5 * unit}px 0;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.dividerColor.hex};
`;

export const StyledItemTitle = styled(Text).attrs(balanced)`
  flex-shrink: 1;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

/**
 * Takes the space the title leaves, but at least half the row, so a long title wraps first.
 */
export const StyledValue = styled(Text).attrs(balanced)`
  flex: 1;
  min-width: 50%;
  margin-left: ${5 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
  text-align: right;
`;

/**
 * Stands in for a missing value and keeps the arrow at the right end.
 */
export const StyledFill = styled.View`
  flex: 1;
`;
