import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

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
/** Faint, but still to be read: a press tells what it takes. */
export const StyledTitle = styled(Text).attrs(balanced)<{ $isFaint?: boolean }>`
  color: ${({ $isFaint }) => ($isFaint ? colors.greyText : colors.primaryText).hex};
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
