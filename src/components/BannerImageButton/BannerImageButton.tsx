/*
 * Puts a picture of fixed size into a `Pressable`, which takes the press, the label and the test
 * id, while the picture takes just its source.
 */
import type { ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { unit } from '@/theme/theme';

/**
 * Every length scales with `unit`: 113 for the picture and 2 on either side make 117 for each
 * banner in a strip.
 */
const StyledImage = styled(Image)`
  width: ${113 * unit}px;
  height: ${70 * unit}px;
  margin: ${0.7 * unit}px ${2 * unit}px 0;
  border-radius: ${unit}px;
`;

export interface BannerImageButtonProps {
  imageSource: ImageSourcePropType;
  onPress?: () => void;
  /** What the banner says. */
  accessibilityLabel?: string;
  testID?: string;
}

/** A banner that can be pressed; several stand in a strip. */
export const BannerImageButton = ({
  imageSource,
  onPress,
  accessibilityLabel,
  testID,
}: BannerImageButtonProps) => (
  <Pressable accessibilityLabel={accessibilityLabel} onPress={onPress} testID={testID}>
    <StyledImage source={imageSource} />
  </Pressable>
);
