import type { ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;

const StyledImage = styled(Image)`
  width: ${113 * base}px;
  height: ${70 * base}px;
  margin: ${0.7 * base}px ${2 * base}px 0;
  border-radius: ${base}px;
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
