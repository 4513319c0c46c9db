import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

import { margin } from '../styles';

const { colors, fontSizes, fontWeights } = theme;

/** Three fill the window. */
const tileSize = (Layout.screen.width - 20 * unit) / 3;
const gap = 4 * unit;
const corner = 4 * unit;
const veilPadding = 3 * unit;
/** For words on a tile. */
export const veilRoom = tileSize - gap - 2 * veilPadding;

export const tilesStyle = { paddingHorizontal: margin, gap };

export const StyledTile = styled(Pressable)`
  width: ${tileSize - gap}px;
  height: ${tileSize - gap}px;
  border-radius: ${corner}px;
  overflow: hidden;
  background-color: ${colors.backgroundGray.hex};
`;

export const StyledAddTile = styled(StyledTile)`
  align-items: center;
  justify-content: center;
  border-width: 1px;
  border-style: dashed;
  border-color: ${colors.quorelPurple.hex};
  background-color: ${colors.white.hex};
`;

export const StyledPlus = styled(Image)`
  width: 35%;
  height: 35%;
`;

export const StyledPicture = styled(Image)`
  width: 100%;
  height: 100%;
`;

export const StyledVeil = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  align-items: center;
  justify-content: center;
  padding: ${veilPadding}px;
  background-color: ${colors.modalBackground.hex};
`;

export const StyledVeilText = styled(Text).attrs(balanced)`
  color: ${colors.white.hex};
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledMediaSection = styled.View`
  padding: ${12 * unit}px 0 ${4 * unit}px;
`;

export const StyledMediaHeading = styled.View`
  padding: 0 ${margin}px ${8 * unit}px;
`;

export const StyledLearn = styled(Pressable)`
  min-height: 44px;
  align-self: flex-start;
  flex-direction: row;
  align-items: center;
  margin: ${3 * unit}px ${margin}px 0;
`;

export const StyledLearnMark = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
  margin-right: ${4 * unit}px;
`;

export const StyledLearnText = styled(Text)`
  flex-shrink: 1;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

export const StyledGuide = styled.View`
  width: 90%;
  max-width: 360px;
  padding-bottom: ${10 * unit}px;
  border-radius: ${10 * unit}px;
  background-color: ${colors.white.hex};
`;

export const StyledGuidePicture = styled.View`
  border-radius: ${10 * unit}px;
  overflow: hidden;
`;

export const StyledTitleLine = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  gap: ${3 * unit}px;
`;

/** White words stand on it. */
export const StyledPill = styled(Text)<{ $color: string }>`
  padding: ${unit}px ${4 * unit}px;
  border-radius: ${5 * unit}px;
  overflow: hidden;
  color: ${colors.white.hex};
  background-color: ${({ $color }) => $color};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
