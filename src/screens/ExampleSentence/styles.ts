import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { RoundButton } from '@/components/RoundButton/RoundButton';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScene = styled(SceneContainer)`
  flex: 1;
  background-color: ${colors.generalAppBackground.hex};
`;

export const StyledBar = styled.View`
  height: ${24 * unit}px;
  padding: 0 ${4 * unit}px;
  align-items: flex-start;
  justify-content: center;
`;

export const StyledScroller = styled(ScrollView).attrs({
  contentContainerStyle: { paddingHorizontal: 12 * unit, paddingBottom: 12 * unit },
})`
  flex: 1;
`;

export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin-bottom: ${10 * unit}px;
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledExample = styled.View`
  padding: ${10 * unit}px 0;
  border-top-width: 1px;
  border-top-color: ${colors.dividerColor.hex};
`;

export const StyledExampleText = styled(Text)`
  margin-bottom: ${8 * unit}px;
  font-size: ${fontSizes.medium.pixels}px;
  line-height: 26px;
`;

export const StyledUse = styled(RoundButton)`
  align-self: center;
  padding: 0 ${12 * unit}px;
  background-color: ${colors.statusButtonBackground.hex};
`;

export const StyledUseText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-weight: ${fontWeights.bold.numerical};
`;
