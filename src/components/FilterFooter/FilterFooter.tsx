/*
 * Draws a bar with two buttons side by side, one to reset the filters and one to search with them.
 * It holds no filters itself and only calls back; the caller tells it through isLeaving that a
 * search is under way.
 */
import styled from 'styled-components/native';

import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledBar = styled.View`
  flex-direction: row;
  gap: ${unit * 5}px;
  padding: ${unit * 5}px ${unit * 8}px;
  border-top-width: 1px;
  border-color: ${colors.dividerColor.hex};
  background-color: ${colors.white.hex};
`;
/**
 * The radius is half the minimum height, 12.5 of 25 units, so the ends are half circles until a
 * label needs more height.
 */
const StyledButton = styled(RoundButton)`
  min-height: ${unit * 25}px;
  padding: ${unit * 2}px ${unit * 5}px;
  border-radius: ${unit * 12.5}px;
`;
/**
 * Shares the width 4 to 5 with the search button: of 270 points left after padding and gap, this
 * one gets 120 and the other 150.
 */
const StyledReset = styled(StyledButton)`
  flex: 4;
  border-width: 1px;
  border-color: ${colors.textBorder.hex};
`;
const StyledSearch = styled(StyledButton)`
  flex: 5;
  background-color: ${colors.quorelPurple.hex};
`;
const StyledLabel = styled(Text)`
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
const StyledSearchLabel = styled(StyledLabel)`
  color: ${colors.white.hex};
`;

interface FilterFooterProps {
  onReset: () => void;
  /**
   * Can't be called while isLeaving is true, so a second press doesn't start the search again;
   * resetting stays possible.
   */
  onSearch: () => void;
  /** The search has begun. */
  isLeaving?: boolean;
}

/** What ends the work on filters stays within reach of a thumb. */
export const FilterFooter = ({ onReset, onSearch, isLeaving = false }: FilterFooterProps) => (
  <StyledBar>
    <StyledReset onPress={onReset}>
      <StyledLabel>{t('searchFilter.ResetButton')}</StyledLabel>
    </StyledReset>
    <StyledSearch disabled={isLeaving} onPress={onSearch}>
      <StyledSearchLabel>{t('searchFilter.SearchWithFilteringButton')}</StyledSearchLabel>
    </StyledSearch>
  </StyledBar>
);
