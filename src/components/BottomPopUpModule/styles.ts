import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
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
  background-color: ${colors.backgroundColorPrivateMessage.hex};
`;

/** Both sides are equally wide, so that the title stands in the middle whatever the buttons say. */
const StyledSide = styled.View`
  flex: 1;
  padding: 0 ${5 * unit}px;
`;

export const StyledStart = styled(StyledSide)`
  align-items: flex-start;
`;

export const StyledEnd = styled(StyledSide)`
  align-items: flex-end;
`;

export const StyledMenuTitle = styled(Text).attrs(balanced)`
  max-width: 44%;
  margin: ${3 * unit}px 0;
  color: ${colors.primaryText.hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

/** The keyboard's focus begins at the first choice, not at the header's buttons. */
export const StyledChildren = styled.View.attrs({ dataSet: { choices: '' } } as object)`
  flex: 1;
`;
