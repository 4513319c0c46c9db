import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { Circle, type CircleProps } from '@/components/Circle/Circle';

export interface CircleIconProps extends Omit<CircleProps, 'size' | 'children'> {
  icon: ImageSourcePropType;
  /** The disc's diameter in pixels. */
  size: number;
  /** The picture's side as a share of `size`. */
  iconRatio?: number;
  /** Below the picture, both centred together. */
  children?: ReactNode;
}

const StyledWrapper = styled.View<{ $size: number }>`
  width: ${({ $size }) => $size}px;
  height: ${({ $size }) => $size}px;
  align-items: center;
  justify-content: center;
`;

const StyledCircle = styled.View`
  position: absolute;
  top: 0;
  left: 0;
`;

/** A disc with a picture in its middle. What else is passed, a style above all, is the disc's alone. */
export function CircleIcon({ icon, size, iconRatio = 0.7, children, ...disc }: CircleIconProps) {
  const side = size * iconRatio;
  return (
    <StyledWrapper $size={size}>
      <StyledCircle>
        <Circle size={size} {...disc} />
      </StyledCircle>
      <Image source={icon} resizeMode="contain" style={{ width: side, height: side }} />
      {children}
    </StyledWrapper>
  );
}
