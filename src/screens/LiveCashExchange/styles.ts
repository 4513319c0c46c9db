/*
 * Holds the styled pieces and row styles that the screens of this folder share. Sizes are
 * multiples of the theme's unit and colours come from its palette, so a change there reaches all
 * these parts. Some pieces carry behaviour or accessibility roles besides their looks, and
 * StyledScreen and StyledFoot depend on each other for the layout.
 */
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { LinkText } from '@/components/LinkText/LinkText';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * With 'handled', a tap on a button works at once while the keyboard is open, instead of merely
 * closing it. The flexGrow makes short content as tall as the window, which gives StyledFoot room
 * to grow into; longer content scrolls.
 */
export const StyledScreen = styled.ScrollView.attrs({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { flexGrow: 1, gap: 8 * unit, padding: 10 * unit },
})`
  flex: 1;
  background-color: ${colors.white.hex};
`;

/** What the member has, on a ground of its own. */
export const StyledBalance = styled.View`
  align-items: center;
  gap: ${2 * unit}px;
  padding: ${9 * unit}px ${8 * unit}px;
  border-radius: ${8 * unit}px;
  background-color: ${colors.notificationBackground.hex};
`;

/**
 * The alert role lets assistive technology announce this box when it appears.
 */
export const StyledDoubt = styled.View.attrs({ role: 'alert' })`
  margin-bottom: ${4 * unit}px;
  padding: ${6 * unit}px ${8 * unit}px;
  border-radius: ${8 * unit}px;
  background-color: ${colors.alertBackground.hex};
`;

export const StyledCaption = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${3 * unit}px;
`;

/**
 * 'contain' fits the whole picture into the square without cropping or stretching it.
 */
export const StyledCashIcon = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

export const StyledCash = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.largest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledUnit = styled(Text)`
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.regular.numerical};
`;

/**
 * The line height follows the font size: a size of 10 would give lines of 16px.
 */
export const StyledNote = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${1.6 * fontSizes.smaller.pixels}px;
`;

/**
 * Marked as a header, so screen readers can present it as a heading and not as plain text.
 */
export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin-top: ${4 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/**
 * The radiogroup role belongs around rows with the radio role, which ChoiceRow has.
 */
export const StyledChoices = styled.View.attrs({ role: 'radiogroup' })`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const StyledBankBox = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${4 * unit}px;
  padding: ${5 * unit}px ${8 * unit}px;
  border: 1px solid ${colors.dividerColor.hex};
  border-radius: ${8 * unit}px;
`;

/**
 * Takes the width that its neighbours in a row leave, so long lines wrap instead of pushing them
 * out.
 */
export const StyledBankLines = styled.View`
  flex: 1;
`;

export const StyledLine = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${1.6 * fontSizes.small.pixels}px;
`;

/** Keeps what follows at the lower edge while there is room. */
export const StyledFoot = styled.View`
  flex-grow: 1;
  justify-content: flex-end;
  gap: ${2 * unit}px;
  padding-top: ${6 * unit}px;
`;

/**
 * Links that don't fit move to a next line. The first gap is the one between lines, the second the
 * one between neighbours.
 */
export const StyledLinks = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${4 * unit}px ${12 * unit}px;
`;

export const StyledLink = styled(LinkText).attrs({ showUnderline: false })`
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

/**
 * Draws a line by filling a view one pixel high, so it needs no border.
 */
export const StyledRule = styled.View`
  height: 1px;
  background-color: ${colors.dividerColor.hex};
`;

export const StyledSchedule = styled.View`
  gap: ${6 * unit}px;
  padding: ${10 * unit}px ${8 * unit}px;
`;

/**
 * Plain styles, to be combined on ordinary components. A label may take at most 45% of the row,
 * and the value fills what remains, aligned to the right. For an input, the right margin of -4
 * units cancels its right padding of 4 units, so its text ends where a value's does.
 */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6 * unit,
    minHeight: 26 * unit,
    borderBottomWidth: 1,
    borderBottomColor: colors.dividerColor.hex,
  },
  label: { maxWidth: '45%', color: colors.secondaryText.hex, fontSize: fontSizes.small.pixels },
  value: {
    flex: 1,
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.medium.pixels,
    textAlign: 'right',
  },
  // The ring that browsers draw keeps its distance from the text, which stays in line with the others.
  input: { minHeight: 44, marginRight: -4 * unit, paddingHorizontal: 4 * unit, borderRadius: 4 * unit },
  great: { fontSize: fontSizes.larger.pixels, fontWeight: fontWeights.bold.numerical },
  arrow: { width: 7 * unit, height: 7 * unit },
});
