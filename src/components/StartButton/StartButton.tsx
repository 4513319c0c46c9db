import styled from 'styled-components/native';

import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

/** The way into registration. */
export const StyledStartButton = styled(RoundButton)<{ fullWidth?: boolean }>`
  outline-color: ${colors.white.hex};
  width: ${({ fullWidth }) => (fullWidth ? '100%' : `${unit * 60}px`)};
  min-height: ${unit * 24}px;
  border-radius: ${unit * 12}px;
  background-color: ${colors.white.hex};
  box-shadow: ${boxShadow.general};
  elevation: 3;
`;

export const StyledMaleStartButtonText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledFemaleStartButtonText = styled(StyledMaleStartButtonText)`
  color: ${colors.quorelPink.hex};
`;
