import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.generalAppBackground.hex};
`;
export const StyledCentre = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
`;
export const StyledScroller = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, padding: 10 * unit },
})`
  flex: 1;
`;

// Above all candidates
export const StyledHeader = styled.View`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;
export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  flex-shrink: 1;
  color: ${colors.strongBlack.hex};
  font-size: ${fontSizes.sLargest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledSubTitle = styled(Text)`
  margin-bottom: ${4 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${1.5 * fontSizes.small.pixels}px;
`;
export const StyledIconButton = styled(Pressable)`
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
`;
export const StyledIcon = styled(Image).attrs({ resizeMode: 'contain' })<{ $side: number; $isOff?: boolean }>`
  width: ${({ $side }) => $side}px;
  height: ${({ $side }) => $side}px;
  opacity: ${({ $isOff }) => ($isOff ? 0.3 : 1)};
`;

// A candidate
export const StyledCaption = styled(Text)`
  margin-top: ${6 * unit}px;
  margin-bottom: ${2 * unit}px;
  color: ${colors.sectionTitleGrey.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledBox = styled.View<{ $isWide?: boolean }>`
  flex-grow: ${({ $isWide }) => ($isWide ? 1 : 0)};
  flex-direction: row;
  align-items: center;
  min-height: ${26 * unit}px;
  border-width: 1px;
  border-color: ${colors.textBorder.hex};
  border-radius: ${6 * unit}px;
`;
export const StyledBoxButton = styled(Pressable)`
  flex: 1;
  align-self: stretch;
  flex-direction: row;
  align-items: center;
`;
/** With large letters the time stands below the day: neither is ever cut off. */
export const StyledDateAndTime = styled.View`
  flex: 1;
  flex-direction: row;
  flex-wrap: wrap;
  column-gap: ${3 * unit}px;
  padding: ${2 * unit}px ${6 * unit}px;
`;
/** In rows below each other, the parts begin at the same place. */
export const StyledPart = styled.View<{ $share?: number }>`
  min-width: ${({ $share = 0 }) => $share}%;
  flex-direction: row;
  align-items: center;
  gap: ${3 * unit}px;
`;
export const StyledValue = styled(Text)<{ $isEmpty?: boolean }>`
  color: ${({ $isEmpty }) => ($isEmpty ? colors.placeholder : colors.strongBlack).hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${({ $isEmpty }) => ($isEmpty ? fontWeights.regular : fontWeights.bold).numerical};
`;
export const StyledCountButtons = styled.View`
  flex-direction: row;
  justify-content: flex-end;
  gap: ${4 * unit}px;
  margin-top: ${4 * unit}px;
`;

// Choosing one
export const StyledGroup = styled.View``;
export const StyledChoice = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: ${6 * unit}px;
`;
export const StyledMark = styled.View`
  width: ${12 * unit}px;
  height: ${12 * unit}px;
  align-items: center;
  justify-content: center;
  border-width: 1px;
  border-color: ${colors.textBorder.hex};
  border-radius: ${6 * unit}px;
  background-color: ${colors.searchTextInput.hex};
`;
export const StyledDot = styled.View<{ $isChosen: boolean }>`
  width: ${6 * unit}px;
  height: ${6 * unit}px;
  border-radius: ${3 * unit}px;
  background-color: ${({ $isChosen }) => ($isChosen ? colors.quorelPurple : colors.searchTextInput).hex};
`;

// What the other one knows, too
export const StyledDetail = styled.View<{ $space: number }>`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  gap: ${10 * unit}px;
  padding: ${({ $space }) => $space}px 0;
`;
export const StyledPicture = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${64 * unit}px;
  height: ${64 * unit}px;
`;
export const StyledDetailTitle = styled(StyledTitle)`
  text-align: center;
`;
export const StyledAgreed = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-self: stretch;
  justify-content: center;
  gap: ${3 * unit}px ${8 * unit}px;
  padding: ${7 * unit}px;
  border-radius: ${8 * unit}px;
  background-color: ${colors.statusButtonBackground.hex};
`;
export const StyledNote = styled.View`
  gap: ${2 * unit}px;
  padding: ${7 * unit}px;
  border-radius: ${8 * unit}px;
  background-color: ${colors.roseRed.hex};
`;
export const StyledNoteHead = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${3 * unit}px;
`;
export const StyledNoteTitle = styled(Text)`
  flex-shrink: 1;
  color: ${colors.white.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledNoteText = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${1.5 * fontSizes.small.pixels}px;
`;

// At the thumb
export const StyledBar = styled(SafeAreaView).attrs({ edges: ['bottom'] })`
  border-top-width: 1px;
  border-top-color: ${colors.dividerColor.hex};
  background-color: ${colors.white.hex};
`;
export const StyledButtons = styled.View`
  flex-direction: row;
  gap: ${6 * unit}px;
  padding: ${6 * unit}px ${10 * unit}px;
`;
export const StyledMainButton = styled(NextButton)`
  flex: 1;
`;
export const StyledQuietButton = styled(TextButton)`
  flex: 1;
  min-height: ${25 * unit}px;
`;

// The wheels
export const StyledRowWrapper = styled.View`
  flex: 1;
  flex-direction: row;
  padding: 0 ${10 * unit}px;
`;
export const StyledNoTime = styled(Text)`
  flex: 1;
  align-self: center;
  color: ${colors.greyText.hex};
  text-align: center;
`;
