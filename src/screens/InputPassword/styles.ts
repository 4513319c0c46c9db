import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

export const StyledConfirmationLine = styled(Text).attrs({ accessibilityLiveRegion: 'polite' })`
  min-height: ${theme.sizes.base.pixels * 8}px;
  margin-top: ${theme.sizes.base.pixels * 4}px;
  color: ${theme.colors.red.hex};
  font-size: ${theme.fontSizes.smallest.pixels}px;
`;
