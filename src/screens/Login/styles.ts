/** The frame and the fields of the screens that ask a visitor who they are; the forgotten password shares them. */
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { InputWithoutBorder } from '@/components/InputWithoutBorder/InputWithoutBorder';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * Fills the screen, so that the scroller inside has a bounded height to scroll within.
 */
export const StyledWrapper = styled(SceneContainer)`
  flex: 1;
  background-color: ${colors.generalAppBackground.hex};
`;

/** Over an open keyboard, or with large letters, the form scrolls. */
export const StyledScroller = styled(ScrollView).attrs({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { flexGrow: 1, padding: unit * 10, paddingTop: 0 },
})`
  flex: 1;
`;

export const StyledMainWrapper = styled.View``;

/**
 * Inside StyledScroller, whose side padding is 10 units, the margin of -6 leaves this box 4 units
 * from the edge.
 */
export const StyledCloseWrapper = styled.View`
  height: ${unit * 24}px;
  margin-bottom: ${unit * 5}px;
  /* The cross, not the room around it, stands in line with the texts. */
  margin-left: ${unit * -6}px;
  align-items: flex-start;
  justify-content: center;
`;

/**
 * The header role lets screen readers announce the title as a heading and jump to it.
 */
export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin-top: ${unit * 9}px;
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledFormWrapper = styled.View`
  margin-top: ${unit * 25}px;
`;

/**
 * The shared base of both inputs: the outline is switched off, so the line below is the field's
 * visible edge. A change here reaches the email and the password field alike.
 */
const Field = styled(InputWithoutBorder)`
  min-height: ${unit * 24}px;
  outline: 0 solid transparent;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.textBorder.hex};
`;

/** Takes a phone number as well. */
export const StyledEmailInput = styled(Field).attrs({
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'username',
  textContentType: 'username',
})``;

export const StyledPasswordInput = styled(Field)`
  margin-top: ${unit * 10}px;
`;

/**
 * The height is a minimum and the row may wrap, so a long translation or large letters make it
 * taller instead of cutting the words off. The whole row takes the press.
 */
const StyledLinkRow = styled(Pressable)`
  min-height: 44px;
  margin-top: ${unit * 10}px;
  flex-flow: row wrap;
  align-items: center;
  justify-content: center;
`;

export const StyledForgotPasswordWrapper = styled(StyledLinkRow)``;
/**
 * Takes back the 10 units of margin that StyledLinkRow sets, so this row follows directly on what
 * stands above it.
 */
export const StyledRegistrationTextWrapper = styled(StyledLinkRow)`
  margin-top: 0;
`;

export const StyledForgotPassword = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-size: ${unit * 6}px;
`;

export const StyledRegistrationText = styled(Text)`
  font-size: ${unit * 6}px;
`;

/**
 * Keeps the size of StyledRegistrationText and changes the colour alone, so the two stay equal
 * when they share a row.
 */
export const StyledRegistrationCta = styled(StyledRegistrationText)`
  color: ${colors.quorelPurple.hex};
`;

/**
 * Takes whatever height its parent has to spare and puts the button at the bottom of it. When
 * nothing is left over, the margin still keeps 15 units between button and form.
 */
export const StyledNextButtonWrapper = styled.View`
  flex-grow: 1;
  justify-content: flex-end;
  margin-top: ${unit * 15}px;
`;

export const StyledNextButton = styled(NextButton)``;
