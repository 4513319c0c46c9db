import { useMemo } from 'react';

import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { SelectableListDataType } from '@/components/SelectableList/options';
import {
  clearTempModalFilters,
  saveTempModalFilters,
  saveTempSelectedFilters,
} from '@/features/searchFilter/actions';
import type { SearchFilterItem } from '@/features/searchFilter/catalogue';
import {
  SearchFilterOptionsId as Id,
  type ListFilter,
  type RangeFilter,
} from '@/features/searchFilter/records';
import { searchFiltersSelector, tempModalFiltersSelector } from '@/features/searchFilter/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { DateAreaList } from '@/widgets/DateAreaList/DateAreaList';

import { useGate } from './gates';
import { RangePickers } from './RangePickers';

interface FilterPickerProps {
  item: SearchFilterItem;
  isOpen: boolean;
  onClose: () => void;
}

/** The options of one filter with their ticks. */
function useOptions({ id }: SearchFilterItem, isClosed: boolean) {
  const options = useAppSelector(searchFiltersSelector)?.[id];
  const chosen = useAppSelector(tempModalFiltersSelector)?.[id] as ListFilter | undefined;
  return useMemo(
    () =>
      Object.values(options ?? {})
        .map((option) => ({ ...option, isSelected: Boolean(chosen?.[option.id]) }))
        // Whoever may no longer choose can only take back what was chosen.
        .filter(({ isSelected }) => isSelected || !isClosed),
    [options, chosen, isClosed],
  );
}

/** The sheet in which a member chooses for one filter. Nothing counts before Done. */
export function FilterPicker({ item, isOpen, onClose }: FilterPickerProps) {
  const { id, itemName, isRangePicker, isSingleOption } = item;
  const dispatch = useAppDispatch();
  const masters = useAppSelector(searchFiltersSelector);
  const range = useAppSelector(tempModalFiltersSelector)?.[id] as RangeFilter | undefined;
  const options = useOptions(item, useGate(item) !== undefined);

  const cancel = () => {
    onClose();
    dispatch(clearTempModalFilters());
  };
  const done = () => {
    dispatch(saveTempSelectedFilters());
    cancel();
  };
  const choose = (_: string | undefined, optionId: number | string, name: string, isSingle: boolean) =>
    dispatch(saveTempModalFilters(id, optionId, name, isSingle));

  if (id === Id.DateArea) {
    return (
      <DateAreaList
        dataType={SelectableListDataType.SearchFilter}
        isModalVisible={isOpen}
        menuTitle={itemName}
        isCancelButtonVisible={false}
        onCancelModalHandler={cancel}
        onValueChange={choose}
      />
    );
  }
  return (
    <BottomPopUpModule
      isModalVisible={isOpen}
      menuTitle={itemName}
      isDoneButtonVisible
      onDoneModalHandler={done}
      onCancelModalHandler={cancel}
    >
      {isRangePicker && masters ? (
        <RangePickers id={id} masters={masters} range={range} />
      ) : (
        <SelectableList
          selectableListDataType={SelectableListDataType.SearchFilter}
          componentId={id}
          data={options}
          isSingleOption={isSingleOption ?? false}
          onValueChange={choose}
          onDoneModalHandler={done}
        />
      )}
    </BottomPopUpModule>
  );
}
