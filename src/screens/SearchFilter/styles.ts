import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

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

export const StyledRow = styled(Pressable)`
  min-height: ${unit * 27}px;
  flex-direction: row;
  align-items: center;
  padding: ${unit * 4}px ${unit * 10}px;
`;
export const StyledTitleArea = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  gap: ${unit * 2}px ${unit * 4}px;
`;
export const StyledTitle = styled(Text)`
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.medium.pixels}px;
`;

/** What was chosen may take two lines; the invitation to choose keeps its one. */
export const StyledValueArea = styled.View<{ $isChosen: boolean }>`
  flex: ${({ $isChosen }) => ($isChosen ? '1' : '1 0 auto')};
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  padding-left: ${unit * 8}px;
`;
export const StyledValue = styled(Text)<{ $isChosen: boolean }>`
  flex-shrink: 1;
  color: ${({ $isChosen }) => ($isChosen ? colors.quorelPurple : colors.placeholder).hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${({ $isChosen }) => fontWeights[$isChosen ? 'bold' : 'regular'].numerical};
  text-align: right;
`;
export const StyledArrow = styled.Image.attrs({
  resizeMode: 'contain',
  tintColor: colors.midiumGray.hex,
})`
  width: ${unit * 6}px;
  height: ${unit * 6}px;
  margin-left: ${unit * 3}px;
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

export const StyledDash = styled(Text)`
  align-self: center;
  width: ${unit * 12}px;
  text-align: center;
`;
export const StyledColumns = styled.View`
  flex: 1;
  flex-direction: row;
  padding: 0 ${unit * 10}px;
`;
