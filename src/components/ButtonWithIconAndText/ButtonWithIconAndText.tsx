/*
 * Draws a wide, rounded button with an icon to the left of a single line of text. The wrapper
 * takes both the press handler and the disabled flag, and its own style reads that same flag, so
 * the faded look and the blocked press go together. The icon's tint comes in as a prop, while the
 * text stays white.
 */
import { Image, type ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The opacity sits on the wrapper, so a disabled button fades to 0.4 together with its icon and
 * text.
 */
export const ButtonWithIconWrapper = styled(Pressable)`
  width: 85%;
  height: ${25 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: 0 ${10 * unit}px;
  background-color: ${colors.quorelPurple.hex};
  border-radius: ${2.5 * unit}px;
  opacity: ${({ disabled }) => (disabled ? 0.4 : 1)};
`;

/**
 * Takes the button's full height, which gives the icon's 60% a definite height to refer to.
 */
export const StyledIconWrapper = styled.View`
  width: ${9 * unit}px;
  height: 100%;
  padding-top: ${unit}px;
  justify-content: center;
`;

export const StyledIcon = styled(Image)`
  width: 100%;
  height: 60%;
`;

export const StyledButtonWithIconText = styled(Text)`
  margin-left: ${4 * unit}px;
  color: ${colors.white.hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  letter-spacing: ${0.3 * unit}px;
`;

export interface ButtonWithIconAndTextProps {
  iconSource: ImageSourcePropType;
  text: string;
  /** The icon's colour; white when absent. */
  tintColor?: string;
  onPress?: () => void;
  disabled?: boolean;
}

export function ButtonWithIconAndText({
  iconSource,
  text,
  tintColor = 'white',
  onPress,
  disabled,
}: ButtonWithIconAndTextProps) {
  return (
    <ButtonWithIconWrapper onPress={onPress} disabled={disabled}>
      <StyledIconWrapper>
        <StyledIcon source={iconSource} resizeMode="contain" tintColor={tintColor} />
      </StyledIconWrapper>
      <StyledButtonWithIconText numberOfLines={1}>{text}</StyledButtonWithIconText>
    </ButtonWithIconWrapper>
  );
}
