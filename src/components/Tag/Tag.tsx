import type { ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { theme, unit } from '@/theme/theme';

import { TagContent } from './TagContent';

const { colors, fontSizes } = theme;

const StyledTag = styled(Pressable)<{ $selected: boolean }>`
  flex-direction: row;
  align-items: center;
  align-self: center;
  justify-content: center;
  min-width: ${23 * unit}px;
  padding: ${5 * unit}px ${6 * unit}px;
  background-color: ${({ $selected }) => ($selected ? colors.quorelPurple : colors.white).hex};
  border-radius: ${4 * unit}px;
  box-shadow: ${theme.boxShadow.general};
  elevation: 10;
`;

export interface TagProps {
  text: string;
  onPress?: () => void;
  selected?: boolean;
  /** The label's colour while not selected. */
  notSelectedTextColor?: string;
  image?: ImageSourcePropType;
  disabled?: boolean;
  testID?: string;
}

/** A chip to choose by a tap. */
export const Tag = ({
  text,
  onPress,
  selected = false,
  notSelectedTextColor = colors.quorelPurple.hex,
  image,
  disabled,
  testID,
}: TagProps) => (
  <StyledTag
    $selected={selected}
    chosen={selected}
    aria-disabled={disabled}
    hitSlop={6}
    onPress={onPress}
    disabled={disabled}
    testID={testID}
  >
    <TagContent
      text={text}
      image={image}
      color={selected ? colors.white.hex : notSelectedTextColor}
      iconColor={(selected ? colors.white : colors.quorelPurple).hex}
      fontSize={fontSizes.smaller.pixels - 1}
    />
  </StyledTag>
);
