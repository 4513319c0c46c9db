import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

export const StyledConfirmationLine = styled(Text).attrs({ accessibilityLiveRegion: 'polite' })`
  min-height: ${unit * 8}px;
  margin-top: ${unit * 4}px;
  color: ${theme.colors.red.hex};
  font-size: ${theme.fontSizes.smallest.pixels}px;
`;
