import { Image, type ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;
/** Small phones get smaller icons. */
const small = base * (Layout.isSmallDevice ? 0.8 : 1);
const { colors, fontSizes, fontWeights } = theme;

const StyledTag = styled(RoundButton)<{ $selected: boolean }>`
  flex-direction: row;
  align-items: center;
  align-self: center;
  padding: ${3 * base}px ${8.5 * base}px;
  background-color: ${({ $selected }) => ($selected ? colors.quorelPurple : colors.white).hex};
  border-radius: ${5 * base}px;
  box-shadow: ${theme.boxShadow.general};
  elevation: 10;
  opacity: ${({ disabled }) => (disabled ? 0.4 : 1)};
`;

const StyledIcontImage = styled(Image)`
  width: ${10 * small}px;
  height: ${10 * small}px;
  margin-right: ${1.5 * small}px;
`;

const StyledTagText = styled(Text)<{ $color: string }>`
  color: ${({ $color }) => $color};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export interface BorderlessTagProps {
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
export function BorderlessTag({
  text,
  onPress,
  selected = false,
  notSelectedTextColor = colors.placeholder.hex,
  image,
  disabled,
  testID,
}: BorderlessTagProps) {
  return (
    <StyledTag $selected={selected} selected={selected} onPress={onPress} disabled={disabled} testID={testID}>
      {image !== undefined && (
        <StyledIcontImage
          source={image}
          resizeMode="contain"
          tintColor={(selected ? colors.white : colors.quorelPurple).hex}
        />
      )}
      <StyledTagText $color={selected ? colors.white.hex : notSelectedTextColor}>{text}</StyledTagText>
    </StyledTag>
  );
}
