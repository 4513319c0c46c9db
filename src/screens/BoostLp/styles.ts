import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const white = colors.white.hex;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${white};
`;

export const StyledScroller = styled(ScrollView).attrs({
  contentContainerStyle: { paddingBottom: 20 * unit },
})`
  flex: 1;
`;

export const StyledHeader = styled.View`
  flex-direction: row;
  align-items: center;
  width: 100%;
  aspect-ratio: ${375 / 166};
  padding-right: ${8 * unit}px;
`;

export const StyledHeaderImage = styled(Image)`
  position: absolute;
  top: 0;
  left: 0;
  width: 100%;
  height: 100%;
`;

export const StyledHeaderRocket = styled(Image)`
  width: 26%;
  height: ${40 * unit}px;
`;

export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  flex: 1;
  color: ${white};
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.4 * fontSizes.larger.pixels}px;
`;

export const StyledKinds = styled.View`
  padding: ${6 * unit}px ${10 * unit}px 0;
`;

const StyledGradient = styled(LinearGradient).attrs({
  colors: [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
})`
  margin: ${12 * unit}px ${10 * unit}px;
  padding: ${10 * unit}px;
  border-radius: ${8 * unit}px;
`;

export const StyledFeature = styled(StyledGradient)`
  margin-top: ${20 * unit}px;
`;

export const StyledFeatureTitle = styled(Text)`
  margin-bottom: ${3 * unit}px;
  padding-right: ${32 * unit}px;
  color: ${white};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledNewIcon = styled(Image)`
  position: absolute;
  top: ${-12 * unit}px;
  right: ${2 * unit}px;
  width: ${38 * unit}px;
  height: ${38 * unit}px;
`;

export const StyledPanel = styled(StyledGradient)`
  flex-direction: row;
  align-items: center;
`;

export const StyledPanelRocket = styled(Image)`
  width: ${30 * unit}px;
  height: ${30 * unit}px;
  margin-right: ${6 * unit}px;
`;

export const StyledPanelTexts = styled.View`
  flex: 1;
`;

export const StyledPanelText = styled(Text)`
  color: ${white};
  line-height: ${1.7 * fontSizes.small.pixels}px;
`;

export const StyledBold = styled(StyledPanelText)`
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledNote = styled.View`
  padding: 0 ${10 * unit}px;
`;

export const StyledNoteTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin-bottom: ${3 * unit}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledCaption = styled(Text)`
  margin-bottom: ${3 * unit}px;
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${1.7 * fontSizes.smaller.pixels}px;
`;
