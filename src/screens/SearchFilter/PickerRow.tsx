import { memo } from 'react';

import arrow from '@assets/icons/arrow/arrow-angle-down-icon.webp';

import { FilterGoldMemberBadge } from '@/components/FilterGoldMemberBadge/FilterGoldMemberBadge';
import type { SearchFilterItem } from '@/features/searchFilter/catalogue';
import { selectedFiltersValue } from '@/features/searchFilter/filterTexts';
import { SearchFilterOptionsId as Id } from '@/features/searchFilter/records';
import { tempSelectedFiltersSelector } from '@/features/searchFilter/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

import { useGate } from './gates';
import type { RowProps } from './rows';
import { StyledArrow, StyledRow, StyledTitle, StyledTitleArea, StyledValue, StyledValueArea } from './styles';
import { TestId } from './testId';

interface PickerRowProps extends RowProps {
  onOpen: (item: SearchFilterItem) => void;
}

export const PickerRow = memo(function PickerRow({ item, onClosed, onOpen }: PickerRowProps) {
  const { id, itemName, isRangePicker } = item;
  const chosen = useAppSelector((state) => {
    const set = tempSelectedFiltersSelector(state);
    return set?.[id] && selectedFiltersValue(id, isRangePicker, set);
  });
  const gate = useGate(item);
  const isArea = id === Id.DateArea;
  const value = chosen ?? t('searchFilter.other.Select');
  return (
    <StyledRow
      accessibilityRole="button"
      accessibilityLabel={`${itemName}: ${value}`}
      onPress={() => (gate && !chosen ? onClosed(item, gate) : onOpen(item))}
    >
      <StyledTitleArea style={chosen ? { maxWidth: '60%' } : { flexShrink: 1 }}>
        <StyledTitle>{itemName}</StyledTitle>
        {gate === 'gold' && <FilterGoldMemberBadge badgeText={t('searchFilter.OnlyGoldMember')} />}
      </StyledTitleArea>
      <StyledValueArea $isChosen={chosen !== undefined} testID={`${TestId.StyledOptionWrapper}-${id}`}>
        <StyledValue $isChosen={chosen !== undefined} numberOfLines={isArea ? undefined : 2}>
          {isArea ? value.replaceAll(',', '\n') : value}
        </StyledValue>
        <StyledArrow source={arrow} />
      </StyledValueArea>
    </StyledRow>
  );
});
