import { Animated } from 'react-native';
import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { TextInput } from '@/components/TextInput/TextInput';
import { theme } from '@/theme/theme';

const unit = theme.sizes.base.pixels;
const { colors, fontWeights } = theme;

export const StyledContent = styled.View`
  padding: ${unit * 10}px;
`;

export const StyledEmailInput = styled(TextInput)`
  min-height: ${unit * 25}px;
  margin-top: ${unit * 6}px;
  padding: 0 ${unit * 6}px;
  border-radius: ${unit * 4}px;
  background-color: ${colors.settingEmailTextInputBackground.hex};
`;

export const StyledToast = styled(Animated.View)`
  width: ${unit * 100}px;
  align-self: center;
  align-items: center;
  margin-top: ${unit * 30}px;
  padding: ${unit * 10}px;
  border-radius: ${unit * 5}px;
  background-color: ${colors.toastBackground.hex};
`;

export const toastIconStyle = { width: unit * 15, height: unit * 15 };

export const StyledToastText = styled(Text)`
  margin-top: ${unit * 5}px;
  color: ${colors.white.hex};
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
