import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledRoom = styled.View`
  flex: 1;
  background-color: ${colors.backgroundColor.hex};
`;

export const StyledOfficialBand = styled.View`
  padding: ${3 * unit}px ${8 * unit}px;
  background-color: ${colors.quorelPurple.hex};
`;

export const StyledOfficialText = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

/** Lies over the empty list, and lets touches through to it. */
export const StyledOverlay = styled.View`
  position: absolute;
  inset: 0;
  align-items: center;
  justify-content: center;
`;
