/*
 * Holds the look of both faces of the invitation and of the card around them. Sizes are multiples
 * of the theme's `unit`, so the proportions stay the same if it changes. The skip button builds on
 * the plain one, so a change to the plain button shows on both faces.
 */
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { InputWithoutBorder } from '@/components/InputWithoutBorder/InputWithoutBorder';
import { NextButton } from '@/components/NextButton/NextButton';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * Keeps the card off the edges of the screen. At a width of 200 units the padding takes 24 and
 * leaves 176; the card stops at 170 and is centred in the rest.
 */
export const StyledMargin = styled.View`
  width: 100%;
  align-items: center;
  padding: 0 ${unit * 12}px;
`;
export const StyledCard = styled.View`
  width: 100%;
  max-width: ${unit * 170}px;
  padding: 0 ${unit * 13}px ${unit * 6}px;
  border-radius: ${unit * 8}px;
  background-color: ${colors.white.hex};
`;
export const StyledTitle = styled(Text).attrs(balanced)`
  margin: ${unit * 16}px 0 ${unit * 10}px;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
export const StyledMainButton = styled(NextButton)`
  margin-bottom: ${unit * 6}px;
`;
/**
 * The radius is half the height, which makes the ends round. Change both together.
 */
export const StyledPlainButton = styled(RoundButton)`
  height: ${unit * 25}px;
  border-radius: ${unit * 12.5}px;
  border-width: 1px;
  border-color: ${colors.textBorder.hex};
  background-color: ${colors.white.hex};
`;
export const StyledPlainText = styled(Text)`
  color: ${colors.messageListBodyText.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledNote = styled(Text).attrs(balanced)`
  margin: ${unit * 6}px 0;
  color: ${colors.messageListBodyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;
export const StyledCodeRow = styled.View`
  flex-direction: row;
  align-items: center;
`;
export const StyledPhone = styled.Image.attrs({ resizeMode: 'contain' })`
  width: ${unit * 18}px;
  height: ${unit * 18}px;
  margin-right: ${unit * 4}px;
`;
/**
 * `flex: 1` fills the row beside the phone, and `min-width: 0` lets the input shrink below its
 * natural width on a narrow card. The outline rule removes the focus ring that browsers draw; the
 * bottom border marks the field instead.
 */
export const StyledCodeInput = styled(InputWithoutBorder)`
  flex: 1;
  min-width: 0;
  padding: 0 ${unit * 3}px;
  outline: 0 solid transparent;
  border-bottom-width: 1px;
  border-color: ${colors.messageListBodyText.hex};
  font-size: ${fontSizes.large.pixels}px;
`;
export const StyledButtons = styled.View`
  flex-direction: row;
  gap: ${unit * 5}px;
  margin: ${unit * 3}px 0 ${unit * 6}px;
`;
/**
 * Skip and send both have `flex: 1`, so they share the row equally, less the gap.
 */
export const StyledSkipButton = styled(StyledPlainButton)`
  flex: 1;
`;
export const StyledSendButton = styled(NextButton)`
  flex: 1;
`;
