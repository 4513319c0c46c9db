/*
 * Shows an example photo with a caption below and, unless told otherwise, a mark on its upper left
 * corner that says not to take such a picture.
 */
import { Image, type ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import badMark from '@assets/icons/bad/bad.webp';

import { balanced } from '@/components/balanced';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const StyledWrapper = styled.View`
  position: relative;
  align-items: center;
`;

const ImageWrapper = styled.View`
  position: relative;
`;

/**
 * With its side margins the picture takes 32 + 2 × 5.5 = 43 units of width.
 */
const StyledImage = styled(Image)`
  width: ${32 * unit}px;
  height: ${32.5 * unit}px;
  margin: 0 ${5.5 * unit}px;
  border-radius: ${2.5 * unit}px;
`;

/**
 * Placed against `ImageWrapper`. Half of its 7 units stand above the picture, and it begins half a
 * unit inside the left edge, since the picture's margin is 5.5. It comes before the picture in the
 * tree, so `z-index` keeps it on top.
 */
const BadIconImage = styled(Image)`
  position: absolute;
  top: ${-3.5 * unit}px;
  left: ${6 * unit}px;
  z-index: 1;
  width: ${7 * unit}px;
  height: ${7 * unit}px;
`;

const StyledImageText = styled(Text).attrs(balanced)`
  margin-top: ${5 * unit}px;
  color: ${theme.colors.messageListBodyText.hex};
  font-size: ${theme.fontSizes.smallest.pixels}px;
  font-weight: ${theme.fontWeights.bold.numerical};
  text-align: center;
`;

export interface PictureExampleIconWithTextProps {
  /** Marks the picture as one not to take. */
  bad?: boolean;
  examplePicture: ImageSourcePropType;
  text: string;
}

/** Shows by an example which photos are welcome. */
export const PictureExampleIconWithText = ({
  bad = true,
  examplePicture,
  text,
}: PictureExampleIconWithTextProps) => (
  <StyledWrapper>
    <ImageWrapper>
      {bad && <BadIconImage source={badMark} />}
      <StyledImage source={examplePicture} />
    </ImageWrapper>
    <StyledImageText>{text}</StyledImageText>
  </StyledWrapper>
);
