import { View } from 'react-native';
import styled from 'styled-components/native';

import { LinkText } from '@/components/LinkText/LinkText';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledWrapper = styled.View`
  flex: 1;
  background-color: ${colors.nearlyBlack.hex};
`;

export const StyledBottomBlock = styled(View)<{ $inset: number }>`
  position: absolute;
  left: 0;
  right: 0;
  bottom: 0;
  padding: 0 ${unit * 10}px ${({ $inset }) => $inset + unit * 2}px;
`;

/** On the upper edge of the buttons. */
export const StyledDots = styled.View.attrs<{ $above: number }>({ pointerEvents: 'none' })`
  position: absolute;
  left: 0;
  right: 0;
  bottom: ${({ $above }) => $above}px;
`;

/** The ground tells that this is a button and no title. */
export const StyledCountryButton = styled(TextButton).attrs({ textColor: colors.white.hex })`
  outline-color: ${colors.white.hex};
  align-self: center;
  margin: ${unit * 2}px 0;
  padding: 0 ${unit * 10}px;
  border-radius: 22px;
  background-color: ${colors.white.rgba(0.16)};
`;

export const StyledDivider = styled.View`
  flex-direction: row;
  align-items: center;
  margin: ${unit * 4}px 0 ${unit * 5}px;
`;

export const StyledDividerLine = styled.View<{ $short?: boolean }>`
  ${({ $short }) => ($short ? `width: ${unit * 8}px` : 'flex: 1')};
  height: 1px;
  background-color: ${colors.white.rgba(0.5)};
`;

export const StyledDividerText = styled(Text)`
  margin: 0 ${unit * 4}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledStartButtons = styled.View`
  flex-direction: row;
  justify-content: center;
  gap: ${unit * 15}px;
`;

export const StyledLoginButton = styled(RoundButton)`
  outline-color: ${colors.white.hex};
  min-height: ${unit * 24}px;
  padding: 0 ${unit * 8}px;
  border-width: 1px;
  border-color: ${colors.white.hex};
  border-radius: ${unit * 12}px;
`;

export const StyledLoginButtonText = styled(Text)`
  color: ${colors.white.hex};
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledLinks = styled.View`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${unit * 12}px;
`;

export const StyledLink = styled(LinkText).attrs({ showUnderline: false })`
  padding: ${unit * 7}px 0;
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;
