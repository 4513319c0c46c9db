import { memo } from 'react';

import { FilterGoldMemberBadge } from '@/components/FilterGoldMemberBadge/FilterGoldMemberBadge';
import { SwitchFilterRow } from '@/components/FilterRow/FilterRow';
import { saveTempSelectedToggleFilters } from '@/features/searchFilter/actions';
import { tempSelectedFiltersSelector } from '@/features/searchFilter/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { useGate } from '@/widgets/FilterOptions/gates';
import type { RowProps } from './rows';

export const ToggleRow = memo(function ToggleRow({ item, onClosed }: RowProps) {
  const { id, itemName } = item;
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => tempSelectedFiltersSelector(state)?.[id] !== undefined);
  const gate = useGate(item);
  // What was switched on under an earlier plan can still be switched off.
  const explain = gate && !isOn ? () => onClosed(item, gate) : undefined;
  return (
    <SwitchFilterRow
      id={id}
      name={itemName}
      badge={gate === 'gold' && <FilterGoldMemberBadge badgeText={t('searchFilter.OnlyGoldMember')} />}
      isOn={isOn}
      onPress={explain}
      onToggle={explain ?? (() => dispatch(saveTempSelectedToggleFilters(id)))}
    />
  );
});
