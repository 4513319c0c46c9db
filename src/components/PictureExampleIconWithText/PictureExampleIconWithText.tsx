import { Image, type ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import badMark from '@assets/icons/bad/bad.webp';

import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;

const StyledWrapper = styled.View`
  position: relative;
  align-items: center;
`;

const ImageWrapper = styled.View`
  position: relative;
`;

const StyledImage = styled(Image)`
  width: ${32 * base}px;
  height: ${32.5 * base}px;
  margin: 0 ${5.5 * base}px;
  border-radius: ${2.5 * base}px;
`;

const BadIconImage = styled(Image)`
  position: absolute;
  top: ${-3.5 * base}px;
  left: ${6 * base}px;
  z-index: 1;
  width: ${7 * base}px;
  height: ${7 * base}px;
`;

const StyledImageText = styled(Text)`
  margin-top: ${5 * base}px;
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
