import styled from 'styled-components/native';

import logo from '@assets/images/quorel_logo.webp';

import { Layout } from '@/theme/layout';
import { theme } from '@/theme/theme';

const StyledContainer = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${theme.colors.generalAppBackground.hex};
`;
const StyledLogo = styled.Image.attrs({ source: logo, resizeMode: 'contain' })`
  width: ${Layout.screen.width * 0.75}px;
  height: ${Layout.screen.width * 0.3}px;
`;

export const Splash = () => (
  <StyledContainer>
    <StyledLogo accessibilityLabel="Quorel" />
  </StyledContainer>
);
