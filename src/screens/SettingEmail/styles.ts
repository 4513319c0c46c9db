import styled from 'styled-components/native';

import { TextInput } from '@/components/TextInput/TextInput';
import { theme, unit } from '@/theme/theme';

const { colors } = theme;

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

export const toastStyle = {
  width: unit * 100,
  alignSelf: 'center',
  marginTop: unit * 30,
  backgroundColor: colors.toastBackground.hex,
} as const;

export const toastIconStyle = { tintColor: colors.white.hex };
