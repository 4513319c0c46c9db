import styled from 'styled-components/native';

import { crestSide } from '@/components/BottomSheet/BottomSheet';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { TextInput } from '@/components/TextInput/TextInput';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledContent = styled.View`
  padding: ${crestSide / 2 + 4 * unit}px ${10 * unit}px 0;
`;

export const StyledTitle = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledDescription = styled(Text)`
  margin-top: ${2 * unit}px;
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
  text-align: center;
`;

export const StyledInput = styled(TextInput)`
  height: ${48 * unit}px;
  margin-top: ${6 * unit}px;
  padding: ${6 * unit}px;
  border: 1px solid ${colors.textBorder.hex};
  border-radius: ${6 * unit}px;
  text-align-vertical: top;
`;

export const StyledRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: ${5 * unit}px;
`;

export const StyledCount = styled(Text)`
  flex: 1;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledCancel = styled(RoundButton)`
  padding: 0 ${7 * unit}px;
`;

export const StyledCancelText = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

export const StyledSend = styled(RoundButton)<{ $color: string }>`
  padding: 0 ${12 * unit}px;
  background-color: ${({ $color }) => $color};
  opacity: 1;
`;

export const StyledSendText = styled(Text)<{ $isDisabled: boolean }>`
  color: ${({ $isDisabled }) => ($isDisabled ? colors.secondaryText : colors.white).hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledNotice = styled(Text)`
  margin: ${6 * unit}px ${-10 * unit}px 0;
  padding: ${5 * unit}px ${10 * unit}px;
  color: ${colors.secondaryText.hex};
  background-color: ${colors.backgroundGray.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;
