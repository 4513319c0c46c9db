import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { fieldScroller } from '@/components/KeyboardSpace/fieldScroller';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;
export const StyledScroller = styled.ScrollView.attrs({
  ...fieldScroller,
  contentContainerStyle: { gap: 9 * unit, padding: 10 * unit },
})`
  flex: 1;
`;
export const StyledMember = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: ${5 * unit}px;
`;
export const StyledName = styled(Text)`
  flex: 1;
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledTitle = styled(Text)`
  margin-bottom: ${3 * unit}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledCategory = styled(Pressable)`
  min-height: ${24 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 ${6 * unit}px;
  border-width: 1px;
  border-color: ${colors.textBorder.hex};
  border-radius: ${4 * unit}px;
`;
export const StyledCategoryName = styled(Text)<{ $isChosen: boolean }>`
  color: ${({ $isChosen }) => ($isChosen ? colors.primaryText : colors.placeholder).hex};
  font-size: ${fontSizes.medium.pixels}px;
`;
export const StyledArrow = styled(Image).attrs({ resizeMode: 'contain', tintColor: colors.midiumGray.hex })`
  width: ${6 * unit}px;
  height: ${6 * unit}px;
`;
export const StyledDescription = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;
