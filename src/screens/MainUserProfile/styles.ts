/*
 * Holds the styled parts of My Page, from the header and the menu to the banners. Most lengths are
 * multiples of unit, while the tappable bars have a least height in plain pixels.
 */
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

/**
 * box-shadow takes its value from the theme; elevation concerns Android alone, where it also
 * affects which view lies on top.
 */
export const StyledHeaderWrapper = styled.View`
  padding-bottom: ${unit * 3}px;
  background-color: ${colors.white.hex};
  border-bottom-left-radius: ${unit * 5}px;
  border-bottom-right-radius: ${unit * 5}px;
  box-shadow: ${boxShadow.general};
  elevation: 10;
`;

/** A row of balances, or of what can be bought. */
export const StyledRowWrapper = styled.View`
  flex-direction: row;
  padding: 0 ${unit * 10}px;
`;

export const StyledMenuSectionWrapper = styled.View`
  padding: ${unit * 10}px;
`;
/**
 * Tiles with flex: 1 share this row's width, so two tiles alone would take half each;
 * StyledEmptyMenu fills the third place.
 */
export const StyledMenuButton = styled.View`
  flex-direction: row;
`;
/** Keeps a tile's place in a row that isn't full. */
export const StyledEmptyMenu = styled.View`
  flex: 1;
  margin: ${unit * 5}px;
  padding: ${unit * 5}px;
`;

/**
 * A least height rather than a fixed one lets the button grow with larger text.
 */
export const StyledSafetyCenterButton = styled(Pressable)`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  margin: 0 ${unit * 15}px ${unit * 8}px;
  padding: 0 ${unit * 8}px;
  background-color: ${colors.quorelPurple.hex};
  border-radius: ${unit * 5}px;
`;
export const StyledSafetyCenterIcon = styled(Image)`
  width: ${unit * 9}px;
  height: ${unit * 10}px;
`;
/**
 * Takes the width that the icons leave, which keeps the arrow at the far edge.
 */
export const StyledSafetyCenterText = styled(Text)`
  flex: 1;
  margin: 0 ${unit * 4}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledArrowRightIcon = styled(Image)`
  width: ${unit * 5}px;
  height: ${unit * 7}px;
`;

export const StyledYellowCardBanner = styled(Pressable)`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${unit * 3}px ${unit * 10}px;
  background-color: ${colors.yellowCardBannerYellow.hex};
`;
/**
 * Fills the space before the close icon, so a long text wraps instead of pushing it out.
 */
export const StyledYellowCardText = styled(Text)`
  flex: 1;
  margin-right: ${unit * 4}px;
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledYellowCardCloseIcon = styled(Image)`
  width: ${unit * 7}px;
  height: ${unit * 7}px;
`;

/**
 * The side padding belongs to the content, so it scrolls along with the banners instead of
 * narrowing the visible strip. A ScrollView grows by default; flex-grow: 0 keeps this one as high
 * as its banners.
 */
export const StyledBannerAreaWrapper = styled(ScrollView).attrs({
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: { paddingHorizontal: unit * 13 },
})`
  flex-grow: 0;
  margin: ${unit * 5}px 0 ${unit * 10}px;
`;
