import styled from 'styled-components/native';

import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledHead = styled.View`
  align-items: center;
  gap: ${3 * unit}px;
  padding: ${2 * unit}px ${10 * unit}px ${4 * unit}px;
`;
export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  color: ${colors.strongBlack.hex};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
export const StyledSubTitle = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  text-align: center;
`;
export const StyledRequiredNote = styled(Text)`
  align-self: flex-end;
  color: ${colors.roseRed.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledQuestion = styled.View`
  gap: ${5 * unit}px;
  margin: 0 ${10 * unit}px;
  padding: ${7 * unit}px 0;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.dividerColor.hex};
`;
export const StyledQuestionTitle = styled(Text)`
  color: ${colors.strongBlack.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
export const StyledRequired = styled(Text)`
  color: ${colors.roseRed.hex};
`;
/** Three answers fill a row. */
export const StyledAnswers = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: space-evenly;
  row-gap: ${4 * unit}px;
`;
export const StyledAnswer = styled(Pressable)<{ $isChosen: boolean }>`
  width: 31%;
  min-height: 44px;
  align-items: center;
  justify-content: center;
  padding: ${2 * unit}px 1px;
  border-width: 1px;
  border-color: ${({ $isChosen }) => ($isChosen ? colors.quorelPurple : colors.textBorder).hex};
  border-radius: ${6 * unit}px;
  background-color: ${({ $isChosen }) => ($isChosen ? colors.quorelPurple : colors.white).hex};
`;
export const StyledAnswerText = styled(Text)<{ $isChosen: boolean }>`
  color: ${({ $isChosen }) => ($isChosen ? colors.white : colors.strongBlack).hex};
  font-size: ${fontSizes.smaller.pixels}px;
  text-align: center;
`;

export const StyledButtons = styled.View`
  flex-direction: row;
  gap: ${6 * unit}px;
  padding: ${6 * unit}px ${10 * unit}px;
`;
export const StyledReset = styled(TextButton)`
  flex: 1;
`;
export const StyledSubmit = styled(NextButton)`
  flex: 1;
  background-color: ${colors.quorelPink.hex};
`;
