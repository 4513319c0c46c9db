import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

export const Wrapper = styled(ScrollView).attrs({
  contentContainerStyle: { padding: unit * 10, paddingBottom: unit * 25 },
})`
  flex: 1;
`;

export const SettingsGroupContainer = styled.View`
  margin-bottom: ${unit * 5}px;
`;

export const StyledSettingsGroupTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  color: ${colors.groupText.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledSectionSeparator = styled.View`
  height: 1px;
  margin: ${unit * 4}px 0;
  background-color: ${colors.dividerColor.hex};
`;

export const SettingsLogoutWrapper = styled.View`
  align-items: center;
  margin-top: ${unit * 5}px;
`;

export const SettingsLogoutContainer = styled(Pressable)`
  min-width: ${unit * 70}px;
  min-height: ${unit * 23}px;
  align-items: center;
  justify-content: center;
  border-radius: ${unit * 5}px;
  background-color: ${colors.white.hex};
  box-shadow: ${boxShadow.general};
  elevation: 2;
`;

export const StyledLogoutText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-weight: ${fontWeights.bold.numerical};
`;
