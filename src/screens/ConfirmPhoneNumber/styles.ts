import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

export const StyledPhoneNumber = styled(Text)`
  margin-top: ${theme.sizes.base.pixels * 6}px;
  font-size: ${theme.fontSizes.larger.pixels}px;
`;
