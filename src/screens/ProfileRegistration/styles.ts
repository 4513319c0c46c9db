import { ScrollView, StyleSheet } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { baseSize } from '@/components/RegistrationStep/baseSize';
import { StyledWrapper } from '@/components/RegistrationStep/styles';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const { fill } = StyleSheet.create({ fill: { flex: 1 } });

export const StyledFlowWrapper = styled(StyledWrapper)`
  flex: 1;
  padding: 0;
  background-color: ${colors.generalAppBackground.hex};
`;

/** Lies over the steps, so that what dims a step dims the whole screen. */
export const StyledProgress = styled.View`
  position: absolute;
  top: ${15 * baseSize}px;
  left: 0;
  width: 100%;
`;

// What all steps have

export const StyledStep = styled.View`
  flex: 1;
  padding-top: ${28 * baseSize}px;
  padding-bottom: ${10 * baseSize}px;
`;

export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header', ...balanced })`
  padding: 0 ${12 * baseSize}px ${6 * baseSize}px;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledScroller = styled(ScrollView).attrs({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: {
    flexGrow: 1,
    paddingHorizontal: 12 * baseSize,
    paddingTop: 6 * baseSize,
    paddingBottom: 12 * baseSize,
  },
})`
  flex: 1;
`;

export const StyledFooter = styled.View`
  padding: ${5 * baseSize}px ${12 * baseSize}px 0;
`;

export const StyledSection = styled.View`
  margin-bottom: ${14 * baseSize}px;
`;

export const StyledLabelRow = styled.View`
  flex-flow: row wrap;
  align-items: center;
  gap: 2px 8px;
  margin-bottom: ${6 * baseSize}px;
`;

export const StyledLabel = styled(Text)`
  flex-shrink: 1;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledRequired = styled(Text)`
  padding: 2px 8px;
  overflow: hidden;
  color: ${colors.quorelPink.hex};
  background-color: ${colors.palePink.hex};
  border-radius: 9px;
  font-size: ${fontSizes.smallest.pixels + 1}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledNote = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledCounter = styled(StyledNote)`
  margin-left: auto;
  font-variant: tabular-nums;
`;

export const StyledError = styled(Text).attrs({ accessibilityLiveRegion: 'polite' })`
  margin-top: 8px;
  color: ${colors.red.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledChips = styled.View<{ $stacked: boolean }>`
  flex-flow: ${({ $stacked }) => ($stacked ? 'column' : 'row wrap')};
  align-items: flex-start;
  gap: ${(Layout.isSmallDevice ? 5 : 6) * baseSize}px;
`;

/** Keeps a chip from being centred in its line. */
export const StyledChip = styled.View``;

// Choosing from a list

export const StyledSelectBox = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 50px;
  padding: 8px 16px;
  border: 1px solid ${colors.textBorder.hex};
  border-radius: 8px;
`;

export const StyledSelectText = styled(Text)<{ $isChosen: boolean }>`
  flex-shrink: 1;
  color: ${({ $isChosen }) => ($isChosen ? colors.primaryText : colors.placeholder).hex};
  font-size: ${fontSizes.medium.pixels}px;
`;
