import styled from 'styled-components/native';

import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

export const StyledCard = styled.View`
  width: 100%;
  max-width: ${unit * 170}px;
  padding: ${unit * 12}px;
  border-radius: ${unit * 8}px;
  background-color: ${theme.colors.white.hex};
`;
export const StyledMargin = styled.View`
  width: 100%;
  align-items: center;
  padding: 0 ${unit * 12}px;
`;
export const StyledTitle = styled(Text)`
  font-size: ${theme.fontSizes.large.pixels}px;
  font-weight: ${theme.fontWeights.bold.numerical};
  text-align: center;
`;
export const StyledBody = styled(Text)`
  margin: ${unit * 7}px 0;
  line-height: ${theme.fontSizes.small.pixels * 1.6}px;
  color: ${theme.colors.secondaryText.hex};
`;
export const StyledButton = styled(NextButton)`
  margin-top: ${unit * 4}px;
`;
export const StyledRow = styled.View`
  flex-direction: row;
  align-items: center;
  flex-wrap: wrap;
  min-height: 44px;
`;
export const StyledCheckBox = styled(Pressable)<{ $checked: boolean }>`
  width: ${unit * 11}px;
  height: ${unit * 11}px;
  margin-right: ${unit * 4}px;
  align-items: center;
  justify-content: center;
  border-width: 1px;
  border-radius: ${unit * 3}px;
  border-color: ${({ $checked }) => ($checked ? theme.colors.quorelPurple : theme.colors.placeholder).hex};
  background-color: ${({ $checked }) => ($checked ? theme.colors.quorelPurple : theme.colors.white).hex};
`;
export const StyledCheckMark = styled.Image.attrs({ resizeMode: 'contain' })`
  width: ${unit * 8}px;
  height: ${unit * 8}px;
`;
