import styled from 'styled-components/native';

import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

export const StyledCard = styled.View`
  width: 85%;
  max-width: ${170 * unit}px;
  align-items: center;
  padding: ${16.5 * unit}px ${9.5 * unit}px ${11.5 * unit}px;
  border-radius: ${10 * unit}px;
  background-color: ${colors.white.hex};
  box-shadow: ${boxShadow.card};
  elevation: 8;
`;

export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin-bottom: ${7.5 * unit}px;
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.5 * fontSizes.medium.pixels}px;
  text-align: center;
`;

export const StyledCaption = styled(Text)`
  margin-bottom: ${5 * unit}px;
  color: ${colors.secondaryText.hex};
  line-height: ${1.6 * fontSizes.small.pixels}px;
  text-align: center;
`;

export const StyledButton = styled(NextButton)`
  min-width: ${120 * unit}px;
  margin-top: ${10 * unit}px;
`;
