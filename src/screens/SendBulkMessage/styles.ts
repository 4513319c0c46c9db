import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { TextInput } from '@/components/TextInput/TextInput';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const StyledContent = styled.View`
  flex: 1;
`;

export const StyledCaption = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: ${4 * unit}px ${12 * unit}px ${6 * unit}px ${12 * unit}px;
`;

export const StyledCaptionIcon = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

export const StyledCaptionText = styled(Text)`
  flex-shrink: 1;
  margin-left: ${4 * unit}px;
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledFooter = styled.View`
  padding: ${6 * unit}px ${12 * unit}px ${8 * unit}px ${12 * unit}px;
  border-top-width: 0.6px;
  border-top-color: ${colors.dividerColor.hex};
`;

export const StyledText = styled(TextInput)`
  min-height: ${44 * unit}px;
  max-height: ${72 * unit}px;
  margin-bottom: ${6 * unit}px;
  padding: ${5 * unit}px ${6 * unit}px;
  background-color: ${colors.chatInputBackground.hex};
  border: 1px solid ${colors.chatInputBorder.hex};
  border-radius: ${6 * unit}px;
  text-align-vertical: top;
`;
