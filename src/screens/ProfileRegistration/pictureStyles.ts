import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { baseSize } from '@/components/RegistrationStep/baseSize';
import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledPictureScroller = styled(ScrollView).attrs({
  contentContainerStyle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12 * baseSize,
    paddingVertical: 4 * baseSize,
  },
})`
  flex: 1;
`;

export const StyledBalloon = styled.View`
  align-items: center;
  margin-bottom: ${9 * baseSize}px;
  padding: ${5 * baseSize}px ${9 * baseSize}px;
  background-color: ${colors.white.hex};
  border-radius: ${8 * baseSize}px;
  box-shadow: ${theme.boxShadow.general};
  elevation: 4;
`;

export const StyledBalloonText = styled(Text)`
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledBalloonMagnified = styled(Text)`
  color: ${colors.quorelPink.hex};
  font-size: ${fontSizes.sLargest.pixels}px;
  font-weight: ${fontWeights.black.numerical};
`;

export const StyledBalloonSubText = styled(Text).attrs(balanced)`
  margin-top: 2px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  text-align: center;
`;

/** Points down at the tile. */
export const StyledBalloonTip = styled.View`
  position: absolute;
  bottom: -8px;
  width: 16px;
  height: 16px;
  background-color: ${colors.white.hex};
  transform: rotate(45deg);
`;

export const StyledTile = styled(Pressable)`
  align-items: center;
  justify-content: center;
  width: ${90 * baseSize}px;
  height: ${90 * baseSize}px;
  overflow: hidden;
  background-color: ${colors.statusButtonBackground.hex};
  border: 2px dashed ${colors.quorelPurple.hex};
  border-radius: ${10 * baseSize}px;
`;

export const StyledTilePicture = styled(Image)`
  position: absolute;
  width: 100%;
  height: 100%;
`;

export const StyledPlus = styled(Image)`
  width: ${24 * baseSize}px;
  height: ${24 * baseSize}px;
  margin-bottom: ${5 * baseSize}px;
`;

export const StyledTileText = styled(Text).attrs(balanced)`
  color: ${colors.quorelPurple.hex};
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledTileBar = styled.View`
  position: absolute;
  bottom: ${5 * baseSize}px;
  padding: ${3 * baseSize}px ${6 * baseSize}px;
  background-color: ${colors.quorelPurple.hex};
  border-radius: ${10 * baseSize}px;
`;

export const StyledTileBarText = styled(Text).attrs(balanced)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledHowToRow = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  min-height: 44px;
  margin: ${4 * baseSize}px 0;
`;

export const StyledHowTo = styled.View`
  align-items: center;
  margin: ${7 * baseSize}px 0 ${6 * baseSize}px;
`;

export const StyledHowToText = styled(Text)`
  color: ${colors.secondaryText.hex};
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledHighlight = styled(Text)`
  margin-top: 4px;
  padding: 2px 8px;
  background-color: ${colors.lightYellow.hex};
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledArrow = styled(Image)`
  width: 6px;
  height: 10px;
  margin-left: 8px;
`;

export const StyledExamples = styled.View`
  width: 100%;
  max-width: 340px;
  flex-direction: row;
  justify-content: center;
  gap: ${4 * baseSize}px;
`;

export const StyledExample = styled.View`
  align-items: center;
  width: 46%;
`;

export const StyledExamplePicture = styled(Image)`
  width: ${46 * baseSize}px;
  height: ${46 * baseSize}px;
  border-radius: ${6 * baseSize}px;
  resize-mode: contain;
`;

export const StyledExampleCaption = styled(Text).attrs(balanced)`
  margin-top: 6px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  text-align: center;
`;

export const StyledSkip = styled.View`
  align-items: center;
  justify-content: center;
  min-height: 44px;
`;

export const StyledUploadProgress = styled(ProgressBar)`
  width: 60%;
  max-width: 240px;
  margin-top: 20px;
`;
