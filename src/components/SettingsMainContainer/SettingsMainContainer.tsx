import styled from 'styled-components/native';

import { theme } from '@/theme/theme';

/** The ground that all settings screens share. */
export const SettingsMainContainer = styled.View`
  flex: 1;
  background-color: ${theme.colors.generalAppBackground.hex};
`;
