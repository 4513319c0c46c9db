import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const StyledCaption = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${6 * unit}px ${10 * unit}px;
  background-color: ${colors.backgroundColorPrivateMessage.hex};
`;

export const StyledIcon = styled(Image)`
  width: ${11 * unit}px;
  height: ${11 * unit}px;
  margin-right: ${5 * unit}px;
`;

export const StyledCaptionText = styled(Text)`
  flex: 1;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${9 * unit}px;
`;

export const StyledHeading = styled(Text).attrs({ accessibilityRole: 'header' })`
  padding: ${10 * unit}px ${10 * unit}px ${4 * unit}px;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

const lineMargin = 6 * unit;
const itemMargin = 4 * unit;
const nameMargin = 2 * unit;
/** For a name on its picture, one of three in a line. */
export const nameRoom = (Layout.screen.width - 2 * lineMargin) / 3 - 2 * (itemMargin + nameMargin);

export const StyledLine = styled.View`
  flex-direction: row;
  padding: 0 ${lineMargin}px;
`;

export const StyledItem = styled(Pressable)`
  width: 33.33%;
  padding: ${itemMargin}px;
`;

export const StyledPictureBox = styled.View`
  aspect-ratio: 1;
  align-items: center;
  justify-content: center;
  border-radius: 10px;
  overflow: hidden;
  background-color: ${colors.backgroundGray.hex};
`;

/** Fills the box; the shadow lies over the picture, and keeps the name readable. */
export const StyledLayer = styled(Image)`
  position: absolute;
  top: 0;
  left: 0;
  width: 100%;
  height: 100%;
`;

export const StyledName = styled(Text).attrs({ ...balanced, numberOfLines: 3 })`
  padding: 0 ${nameMargin}px;
  text-align: center;
  color: ${colors.white.hex};
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledButton = styled.View`
  min-height: ${18 * unit}px;
  align-items: center;
  justify-content: center;
  margin-top: ${4 * unit}px;
  border-radius: ${9 * unit}px;
  background-color: ${colors.white.hex};
  box-shadow: ${boxShadow.general};
  elevation: 3;
`;

export const StyledButtonText = styled(Text).attrs({ numberOfLines: 1, adjustsFontSizeToFit: true })<{
  $isAdded: boolean;
}>`
  color: ${({ $isAdded }) => ($isAdded ? colors.quorelPurple : colors.primaryText).hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledRequest = styled(Pressable)`
  min-height: ${28 * unit}px;
  flex-direction: row;
  align-items: center;
  margin: ${6 * unit}px ${10 * unit}px;
  padding: 0 ${6 * unit}px;
  border-radius: ${5 * unit}px;
  background-color: ${colors.backgroundColorPrivateMessage.hex};
`;

export const StyledRequestText = styled(Text)`
  flex: 1;
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
