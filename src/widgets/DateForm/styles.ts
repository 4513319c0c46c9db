import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/** A part of the form, such as "When". */
export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/** One question in it. */
export const StyledSubtitle = styled(Text)`
  margin: ${10 * unit}px 0 ${5 * unit}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledTags = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${6 * unit}px;
`;

export const StyledDivider = styled.View`
  height: 1px;
  margin: ${14 * unit}px 0;
  background-color: ${colors.dividerColor.hex};
`;
