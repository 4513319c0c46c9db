import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const titleShare = 0.44;
const sidePadding = 5 * unit;
/** For a button's words beside the widest title, in a window this wide. */
export const sideRoom = (width: number) => ((1 - titleShare) * width) / 2 - 2 * sidePadding;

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
  padding: 0 ${sidePadding}px;
`;

export const StyledStart = styled(StyledSide)`
  align-items: flex-start;
`;

export const StyledEnd = styled(StyledSide)`
  align-items: flex-end;
`;

export const StyledMenuTitle = styled(Text).attrs(balanced)`
  max-width: ${100 * titleShare}%;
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
