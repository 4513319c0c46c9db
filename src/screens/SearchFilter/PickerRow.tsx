/*
 * Shows a filter with its current choice and opens its options when pressed. The choice comes from
 * the temporary set of the screen, so it changes once the sheet is confirmed.
 */
import { memo } from 'react';

import { FilterGoldMemberBadge } from '@/components/FilterGoldMemberBadge/FilterGoldMemberBadge';
import { ChoiceFilterRow } from '@/components/FilterRow/FilterRow';
import type { SearchFilterItem } from '@/features/searchFilter/catalogue';
import { selectedFiltersValue } from '@/features/searchFilter/filterTexts';
import { SearchFilterOptionsId as Id } from '@/features/searchFilter/records';
import { tempSelectedFiltersSelector } from '@/features/searchFilter/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

import { useGate } from '@/widgets/FilterOptions/gates';
import type { RowProps } from './rows';
import { TestId } from './testId';

interface PickerRowProps extends RowProps {
  onOpen: (item: SearchFilterItem) => void;
}

export const PickerRow = memo(function PickerRow({ item, onClosed, onOpen }: PickerRowProps) {
  const { id, itemName, isRangePicker } = item;
  // Without an entry for this filter the value is undefined, which also means "nothing chosen" for
  // the press below.
  const chosen = useAppSelector((state) => {
    const entry = tempSelectedFiltersSelector(state)?.[id];
    return entry && selectedFiltersValue(entry, isRangePicker);
  });
  // A gate stops the press only while nothing is chosen. With #1 chosen under an ended plan the
  // sheet still opens, so that the choice can be taken back. The badge appears for the gold gate
  // alone.
  const gate = useGate(item);
  return (
    <ChoiceFilterRow
      name={itemName}
      badge={gate === 'gold' && <FilterGoldMemberBadge badgeText={t('searchFilter.OnlyGoldMember')} />}
      value={chosen}
      isInLines={id === Id.DateArea}
      onPress={() => (gate && !chosen ? onClosed(item, gate) : onOpen(item))}
      testID={`${TestId.StyledOptionWrapper}-${id}`}
    />
  );
});
