import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';

const StyledCheckboxIcon = styled(Image)`
  width: 100%;
  height: 100%;
`;

export interface CheckboxProps {
  imageSource: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
}

/** The picture of a check box; it fills the room that the caller gives it. */
export const Checkbox = ({ imageSource, style }: CheckboxProps) => (
  <StyledCheckboxIcon source={imageSource} style={style} />
);
