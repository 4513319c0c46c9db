/*
 * Sets the displayed phone number apart from the form title by space and size.
 */
import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

export const StyledPhoneNumber = styled(Text)`
  margin-top: ${unit * 6}px;
  font-size: ${theme.fontSizes.larger.pixels}px;
`;
