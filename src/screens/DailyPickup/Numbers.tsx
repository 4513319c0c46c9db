/*
 * Shows two numbers parted by a slanted bar, grouped so that a screen reader reads them as one
 * translated phrase.
 */
import { t } from '@/localization/translate';

import { StyledBar, StyledCount, StyledMax, StyledNumbers } from './styles';

interface NumbersProps {
  count: number;
  max: number;
}

/** Which card of how many. */
export const Numbers = ({ count, max }: NumbersProps) => (
  <StyledNumbers accessible accessibilityLabel={t('dailyPickup.Position', { count, max })}>
    <StyledCount>{count}</StyledCount>
    <StyledBar />
    <StyledMax>{max}</StyledMax>
  </StyledNumbers>
);
