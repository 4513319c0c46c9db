import styled from 'styled-components/native';

import { StyledTitle } from '@/components/FilterRow/styles';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export { StyledTitleArea } from '@/components/FilterRow/styles';

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;
export const StyledScroller = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'on-drag',
})`
  flex: 1;
`;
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

export const StyledFreeWord = styled(Pressable)`
  padding: ${unit * 6}px ${unit * 10}px ${unit * 8}px;
`;
export const StyledFreeWordTitle = styled(StyledTitle)`
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledField = styled.View`
  margin: ${unit * 5}px 0 ${unit * 4}px;
`;
export const StyledDisclaimer = styled(Text)`
  color: ${colors.freeWritingDisclaimerText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${fontSizes.smaller.pixels * 1.5}px;
`;
