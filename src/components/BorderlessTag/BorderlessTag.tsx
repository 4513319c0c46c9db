import styled from 'styled-components/native';

import { RoundButton } from '@/components/RoundButton/RoundButton';
import type { TagProps } from '@/components/Tag/Tag';
import { TagContent } from '@/components/Tag/TagContent';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

const StyledTag = styled(RoundButton)<{ $selected: boolean }>`
  flex-direction: row;
  align-items: center;
  align-self: center;
  padding: ${3 * unit}px ${8.5 * unit}px;
  background-color: ${({ $selected }) => ($selected ? colors.quorelPurple : colors.white).hex};
  border-radius: ${5 * unit}px;
  box-shadow: ${theme.boxShadow.general};
  elevation: 10;
`;

/** A chip to choose by a tap, rounder than `Tag` and grey while it isn't chosen. */
export function BorderlessTag({
  text,
  onPress,
  selected = false,
  notSelectedTextColor = colors.placeholder.hex,
  image,
  disabled,
  testID,
}: TagProps) {
  return (
    <StyledTag $selected={selected} selected={selected} onPress={onPress} disabled={disabled} testID={testID}>
      <TagContent
        text={text}
        image={image}
        color={selected ? colors.white.hex : notSelectedTextColor}
        iconColor={(selected ? colors.white : colors.quorelPurple).hex}
        fontSize={fontSizes.smaller.pixels}
      />
    </StyledTag>
  );
}
