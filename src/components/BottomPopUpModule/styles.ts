import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledModalContent = styled.View`
  flex: 1;
`;

export const StyledSubmitButtonWrapper = styled.View`
  min-height: ${25 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  background-color: ${colors.backgroundColorPrivateMessage.hex};
`;

export const StyledCancelButtonWrapper = styled.View`
  min-width: 22%;
  align-items: center;
  padding: 0 ${7 * unit}px;
`;

export const StyledResetButtonWrapper = styled.View`
  min-width: 15%;
  align-items: center;
  padding: 0 ${7 * unit}px;
`;

export const StyledMenuTitle = styled(Text)`
  flex-shrink: 1;
  margin: ${3 * unit}px 0 ${3 * unit}px ${7 * unit}px;
  color: ${colors.cancelText.hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledMenuItemWrapper = styled.View`
  min-width: 15%;
  align-items: center;
  padding: 0 ${7 * unit}px;
`;

/** The keyboard's focus begins at the first choice, not at the header's buttons. */
export const StyledChildren = styled.View.attrs({ dataSet: { choices: '' } } as object)`
  flex: 1;
`;
