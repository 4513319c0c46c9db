import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScene = styled.ScrollView`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const content = { padding: 10 * unit, gap: 8 * unit };

export const StyledText = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${1.5 * fontSizes.small.pixels}px;
`;

export const StyledOr = styled(StyledText)`
  color: ${colors.greyText.hex};
  text-align: center;
`;

export const StyledLink = styled(Pressable)`
  min-height: ${26 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.textBorder.hex};
`;

export const StyledArrow = styled.Image`
  width: 16px;
  height: 16px;
`;

export const StyledNumberRow = styled.View`
  min-height: ${32 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 ${10 * unit}px;
`;

export const StyledUnblock = styled(Pressable)`
  min-height: 44px;
  justify-content: center;
  padding: 0 ${6 * unit}px;
`;

export const StyledUnblockText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-weight: ${fontWeights.bold.numerical};
`;
