import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledNotice = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const StyledNoticeContent = styled.View`
  height: 80%;
  align-items: center;
  justify-content: center;
  padding: 0 ${unit * 12}px;
`;

export const StyledLogo = styled(Image)`
  width: ${unit * 80}px;
  aspect-ratio: 4;
  margin-bottom: ${unit * 15}px;
`;

export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.5 * fontSizes.large.pixels}px;
  text-align: center;
`;

export const StyledBody = styled(Text)`
  margin-top: ${unit * 5}px;
  color: ${colors.secondaryText.hex};
  line-height: ${1.6 * fontSizes.small.pixels}px;
  text-align: center;
`;
