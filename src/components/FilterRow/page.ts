/*
 * Styled parts for a page of filters: a screen, a scroller that fills it, and the titles and bands
 * that part its sections.
 */
import styled from 'styled-components/native';

import { fieldScroller } from '@/components/KeyboardSpace/fieldScroller';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;
/**
 * fieldScroller is spread last, so its properties win where both set the same one.
 */
export const StyledScroller = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  ...fieldScroller,
})`
  flex: 1;
`;
/**
 * The side margin of 10 units equals the side padding of the filter rows, so titles and names line
 * up.
 */
export const StyledSectionTitle = styled(Text)`
  margin: ${unit * 9}px ${unit * 10}px ${unit * 2}px;
  color: ${colors.groupText.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledSeparator = styled.View`
  height: ${unit * 4}px;
  background-color: ${colors.backgroundColor.hex};
`;
