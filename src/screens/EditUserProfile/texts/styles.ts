import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { InputWithoutBorder } from '@/components/InputWithoutBorder/InputWithoutBorder';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

import { margin } from '../styles';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

export const StyledEditor = styled.View`
  flex: 1;
  padding: ${10 * unit}px ${margin}px;
`;

export const StyledTitleRow = styled.View`
  min-height: ${12 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin-bottom: ${5 * unit}px;
`;

export const StyledNote = styled(Text)`
  flex: 1;
  margin-left: ${4 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledLine = styled.View`
  justify-content: center;
`;

export const StyledLineInput = styled(InputWithoutBorder)`
  height: ${25 * unit}px;
  padding: 0 ${22 * unit}px 0 0;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.textBorder.hex};
`;

export const StyledClear = styled(Pressable)`
  position: absolute;
  right: 0;
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
`;

export const StyledCardInput = styled(InputWithoutBorder)<{ $height: number }>`
  min-height: ${({ $height }) => $height}px;
  padding: ${6 * unit}px ${8 * unit}px;
  border-width: 1px;
  border-color: ${colors.white.hex};
  border-radius: ${5 * unit}px;
  background-color: ${colors.white.hex};
  box-shadow: ${boxShadow.general};
  elevation: 3;
`;

export const StyledRemaining = styled(Text)<{ $isTooLong: boolean }>`
  margin-top: ${5 * unit}px;
  align-self: flex-end;
  color: ${({ $isTooLong }) => ($isTooLong ? colors.accentRed.hex : colors.greyText.hex)};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledFooter = styled.View`
  flex-direction: row;
  justify-content: flex-end;
`;

export const StyledWarning = styled(Text)`
  flex: 1;
  margin: ${5 * unit}px ${5 * unit}px 0 0;
  color: ${colors.accentRed.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledHelpTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  padding: ${10 * unit}px ${margin}px ${3 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledQuestion = styled(Image)`
  width: ${11 * unit}px;
  height: ${11 * unit}px;
  margin-right: ${5 * unit}px;
`;
