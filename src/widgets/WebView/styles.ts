/*
 * Holds the styled parts of the web view: its ground, the cover for failures, the bar with back
 * and forward, and the row of share buttons. The sizes are multiples of the theme's `unit` and
 * change with it.
 */
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

/**
 * Serves twice: as a `SafeAreaView` at the root, and as an empty box in place of the page when
 * robots test.
 */
export const StyledContainer = styled.View`
  flex: 1;
  background-color: ${theme.colors.white.hex};
`;
/** Over the page, whose own words for it are the system's. */
export const StyledFailure = styled.View`
  position: absolute;
  inset: 0;
  background-color: ${theme.colors.white.hex};
`;
export const StyledBorder = styled.View`
  height: ${unit * 0.3}px;
  background-color: ${theme.colors.dividerColor.hex};
`;
export const StyledStateChangeBarWrapper = styled.View`
  flex-direction: row;
  justify-content: space-between;
  padding: 0 ${unit * 5}px;
`;
/**
 * More than twice as wide and high as the arrow in it, which makes it easier to hit.
 */
export const StyledStateChangeButton = styled(Pressable)`
  width: ${unit * 22}px;
  height: ${unit * 22}px;
  align-items: center;
  justify-content: center;
`;
/**
 * `contain` fits a picture into the square uncut and unstretched, whatever its own proportions.
 */
export const StyledStateChageImage = styled.Image.attrs({ resizeMode: 'contain' })`
  width: ${unit * 10}px;
  height: ${unit * 10}px;
`;

export const StyledWrapper = styled.View`
  flex-direction: row;
  justify-content: space-between;
  padding: ${unit * 5}px ${unit * 15}px;
`;
/**
 * A minimum, not a fixed width: a longer label may widen its button.
 */
export const StyledButton = styled(Pressable)`
  min-width: ${unit * 22}px;
  align-items: center;
`;
export const StyledImage = styled.Image.attrs({ resizeMode: 'contain' })`
  width: ${unit * 20}px;
  height: ${unit * 20}px;
`;
export const StyledText = styled(Text)`
  margin-top: ${unit * 2}px;
  font-size: ${theme.fontSizes.smaller.pixels}px;
  font-weight: ${theme.fontWeights.bold.numerical};
`;
