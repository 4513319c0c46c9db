import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

/** Below a field: what is wrong with it. */
export const StyledError = styled(Text).attrs({ accessibilityLiveRegion: 'polite' })`
  margin-top: ${unit * 4}px;
  color: ${colors.red.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${fontSizes.smaller.pixels * 1.5}px;
`;

/** Above a form's button: what became of the last press. */
export const StyledFailure = styled(StyledError).attrs({ accessibilityRole: 'alert', ...balanced })`
  margin: 0 0 ${unit * 6}px;
  text-align: center;
`;
