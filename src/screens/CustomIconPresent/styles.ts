/*
 * Lays out the icon offer as one scrolling column: a coloured top with a white card, then the
 * heading, the framed list of merits and the buttons. Sizes are mostly multiples of unit, so the
 * proportions hold if unit changes. StyledBold carries the weight for the emphasised texts, and
 * the scroller's content style centres the blocks that are narrower than the screen.
 */
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * Base for the bold texts below. A change here, or to the balanced attributes, reaches all that
 * extend it.
 */
const StyledBold = styled(Text).attrs(balanced)`
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledScene = styled(SceneContainer)`
  flex: 1;
  background-color: ${colors.generalAppBackground.hex};
`;

/**
 * Alignment and bottom padding concern the content, so they go through contentContainerStyle;
 * React Native refuses alignItems in a ScrollView's own style. The flex below sizes the visible
 * frame instead.
 */
export const StyledScroller = styled(ScrollView).attrs({
  contentContainerStyle: { alignItems: 'center', paddingBottom: 12 * unit },
})`
  flex: 1;
`;

export const StyledTop = styled.View`
  width: 100%;
  align-items: center;
  padding: ${12 * unit}px;
  background-color: ${colors.quorelPurple.hex};
`;

/**
 * Has no side padding, so each text inside brings its own to stay off the rounded edge.
 */
export const StyledCard = styled.View`
  width: 100%;
  align-items: center;
  padding: ${12 * unit}px 0;
  background-color: ${colors.white.hex};
  border-radius: ${8 * unit}px;
`;

/**
 * Has no width of its own, so in the centred card the yellow ground reaches only as far as the
 * text and its padding.
 */
export const StyledHighlight = styled(StyledBold)`
  text-align: center;
  padding: 0 ${4 * unit}px;
  background-color: ${colors.lightYellow.hex};
  font-size: ${fontSizes.larger.pixels}px;
`;

export const StyledPresent = styled(StyledBold)`
  padding: 0 ${6 * unit}px;
  text-align: center;
  font-size: ${fontSizes.larger.pixels}px;
`;

/**
 * The corner radius is 11 of 50 units, about a fifth of the side. The smaller icons keep nearly
 * the same ratio, 6 of 28 and 4 of 18, so the picture has the same shape at each size.
 */
export const StyledPicture = styled(Image)`
  width: ${50 * unit}px;
  height: ${50 * unit}px;
  margin: ${10 * unit}px;
  border-radius: ${11 * unit}px;
`;

export const StyledDescription = styled(Text)`
  padding: 0 ${10 * unit}px;
  color: ${colors.secondaryText.hex};
  line-height: 21px;
  text-align: center;
`;

export const StyledChange = styled.View`
  flex-direction: row;
  align-items: center;
  margin: ${8 * unit}px 0;
`;

export const StyledChangeIcon = styled(Image)`
  width: ${28 * unit}px;
  height: ${28 * unit}px;
  border-radius: ${6 * unit}px;
`;

/**
 * The side margins alone keep the arrow away from the two icons, since the row sets no gap.
 */
export const StyledChangeArrow = styled(Image)`
  width: ${14 * unit}px;
  height: ${14 * unit}px;
  margin: 0 ${8 * unit}px;
`;

/**
 * Its 85% is measured against the card, not the screen, so the banner is narrower than the blocks
 * below the card.
 */
export const StyledBanner = styled.View`
  width: 85%;
  flex-direction: row;
  align-items: center;
  padding: ${5 * unit}px;
  background-color: ${colors.paleGray.hex};
  border-radius: ${8 * unit}px;
`;

export const StyledBannerIcon = styled(Image)`
  width: ${18 * unit}px;
  height: ${18 * unit}px;
  border-radius: ${4 * unit}px;
`;

/**
 * Takes the width left beside the icon. Without flex a long message would run out of the banner
 * instead of wrapping.
 */
export const StyledBannerTexts = styled.View`
  flex: 1;
  margin-left: ${5 * unit}px;
`;

export const StyledBannerTitle = styled(StyledBold)`
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledBannerText = styled(Text)`
  font-size: ${fontSizes.smaller.pixels}px;
`;

/**
 * A minimum height rather than a fixed one, so the row can grow when the heading wraps or the font
 * is enlarged.
 */
export const StyledHeading = styled.View`
  width: 85%;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  min-height: ${36 * unit}px;
`;

/**
 * React Native doesn't shrink row items by default; this lets a long heading wrap instead of
 * pushing the switch out of the row.
 */
export const StyledHeadingText = styled(StyledBold)`
  flex-shrink: 1;
  margin-right: ${6 * unit}px;
  font-size: ${fontSizes.sLargest.pixels}px;
`;

export const StyledStart = styled(StyledBold)`
  margin-bottom: ${16 * unit}px;
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.sLargest.pixels}px;
`;

/**
 * The larger top padding makes room for the title that lies over the upper border. The small
 * bottom padding is made up by the 5 unit margin beneath the last merit.
 */
export const StyledMerits = styled.View`
  width: 85%;
  padding: ${14 * unit}px ${8 * unit}px ${4 * unit}px;
  border: 2px solid ${colors.red.hex};
  border-radius: ${5 * unit}px;
`;

/**
 * Lies over the frame's upper border and takes no room in the column. It is raised by 8 units
 * while the frame pads 14 at the top, so a title that grows to more lines extends downwards
 * towards the first merit. The hidden overflow is needed for iOS to clip a text's background to
 * its rounded corners.
 */
export const StyledMeritsTitle = styled(StyledBold)`
  position: absolute;
  top: -${8 * unit}px;
  align-self: center;
  width: 76%;
  padding: 6px 8px;
  overflow: hidden;
  color: ${colors.white.hex};
  background-color: ${colors.red.hex};
  border-radius: ${8 * unit}px;
  text-align: center;
`;

export const StyledMerit = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: ${5 * unit}px;
`;

export const StyledMeritMark = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

/**
 * Fills the rest of the row, so that a long merit wraps beside its mark.
 */
export const StyledMeritText = styled(StyledBold)`
  flex: 1;
  margin-left: ${5 * unit}px;
`;

export const StyledButtons = styled.View`
  width: 85%;
  margin-top: ${12 * unit}px;
`;

/**
 * Sets its own weight instead of extending StyledBold, and so goes without the balanced
 * attributes.
 */
export const StyledKeepText = styled(Text)`
  color: ${colors.greyText.hex};
  font-weight: ${fontWeights.bold.numerical};
  text-decoration-line: underline;
`;
