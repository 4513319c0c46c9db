import { theme } from '@/theme/theme';

import { StyledActivityIndicator, StyledIndicatorWrapper } from './styles';

/** Lies over a round action button, as its first child, while the action runs. */
export const LikeButtonIndicator = ({ loading }: { loading: boolean }) =>
  loading ? (
    <StyledIndicatorWrapper>
      <StyledActivityIndicator color={theme.colors.black.hex} />
    </StyledIndicatorWrapper>
  ) : null;
