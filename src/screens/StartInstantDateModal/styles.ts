import styled from 'styled-components/native';

import { crestSide } from '@/components/BottomSheet/BottomSheet';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { TextInput } from '@/components/TextInput/TextInput';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledContent = styled.View`
  flex-shrink: 1;
  padding: ${crestSide / 2 + 3 * unit}px ${8 * unit}px ${5 * unit}px;
`;

export const StyledHeader = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  justify-content: space-between;
  gap: ${2 * unit}px;
  margin-bottom: ${4 * unit}px;
`;

export const StyledTitle = styled(Text)`
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledRemain = styled(Text)<{ $isOver: boolean }>`
  color: ${({ $isOver }) => ($isOver ? colors.accentRed : colors.greyText).hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledInput = styled(TextInput)`
  height: ${54 * unit}px;
  padding: ${5 * unit}px;
  border: 1px solid ${colors.textBorder.hex};
  border-radius: ${6 * unit}px;
  text-align-vertical: top;
`;

export const StyledTemplates = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-end;
  gap: ${2 * unit}px;
  min-height: 44px;
`;

export const StyledTemplatesText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

export const StyledArrow = styled(Image)`
  width: ${5 * unit}px;
  height: ${5 * unit}px;
  tint-color: ${colors.quorelPurple.hex};
`;

export const StyledHeading = styled(Text)`
  margin-bottom: ${3 * unit}px;
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledAddImage = styled(RoundButton)`
  align-self: flex-start;
  padding: 0 ${8 * unit}px;
  border: 1px solid ${colors.quorelPurple.hex};
`;

export const StyledAddImageText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledPhotoFrame = styled.View`
  width: ${48 * unit}px;
  height: ${48 * unit}px;
`;

export const StyledPhoto = styled(Image)`
  width: 100%;
  height: 100%;
  border-radius: ${6 * unit}px;
`;

export const StyledRemove = styled(Pressable)`
  position: absolute;
  top: 0;
  right: 0;
  width: 44px;
  height: 44px;
  align-items: flex-end;
  padding: ${unit * 2}px;
`;

export const StyledRemoveIcon = styled(Image)`
  width: ${12 * unit}px;
  height: ${12 * unit}px;
`;

export const StyledButtons = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${4 * unit}px;
  margin-top: ${5 * unit}px;
`;

export const StyledCancel = styled(TextButton)`
  padding: 0 ${5 * unit}px;
`;

export const StyledSend = styled(NextButton)`
  flex: 1;
`;
