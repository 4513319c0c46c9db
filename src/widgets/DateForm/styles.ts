import styled from 'styled-components/native';

import { fieldScroller } from '@/components/KeyboardSpace/fieldScroller';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/** The whole form; sheets that its fields open may stand in it. */
export const StyledForm = styled.ScrollView.attrs({
  ...fieldScroller,
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { padding: 10 * unit, paddingBottom: 24 * unit },
})`
  flex: 1;
  background-color: ${colors.white.hex};
`;

/** A part of the form, such as "When". */
export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/** One question in it. */
export const StyledSubtitle = styled(Text)`
  margin: ${10 * unit}px 0 ${5 * unit}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledTags = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${6 * unit}px;
`;

export const StyledNote = styled(Text)`
  margin-top: ${5 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${9 * unit}px;
`;

/** Above what is to be heeded, at the form's end. */
export const StyledNotesTitle = styled(Text)`
  margin-top: ${14 * unit}px;
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledDivider = styled.View`
  height: 1px;
  margin: ${14 * unit}px 0;
  background-color: ${colors.dividerColor.hex};
`;
