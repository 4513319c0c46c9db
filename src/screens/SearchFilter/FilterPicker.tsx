/*
 * Shows the options of one filter in a sheet and keeps the choices apart from those of the screen
 * until they are confirmed. Choosing writes to the temporary set of the sheet, done copies that
 * set to the one of the screen, and cancel throws it away. Date areas get a list of their own; the
 * other filters share FilterOptions.
 */
import { SelectableListDataType } from '@/components/SelectableList/options';
import {
  clearTempModalFilters,
  resetSpecificTempModalFilter,
  saveTempModalFilters,
  saveTempModalRangeFilters,
  saveTempSelectedFilters,
} from '@/features/searchFilter/actions';
import type { SearchFilterItem } from '@/features/searchFilter/catalogue';
import { SearchFilterOptionsId as Id } from '@/features/searchFilter/records';
import { searchFiltersSelector, tempModalFiltersSelector } from '@/features/searchFilter/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { DateAreaList } from '@/widgets/DateAreaList/DateAreaList';
import { FilterOptions } from '@/widgets/FilterOptions/FilterOptions';

import { useGate } from '@/widgets/FilterOptions/gates';

interface FilterPickerProps {
  item: SearchFilterItem;
  isOpen: boolean;
  onClose: () => void;
}

/** The options of the filter that the member has opened. */
export function FilterPicker({ item, isOpen, onClose }: FilterPickerProps) {
  const { id, itemName } = item;
  const dispatch = useAppDispatch();
  // Either lookup may give undefined, as the store may hold no set yet or nothing for this filter.
  const options = useAppSelector(searchFiltersSelector)?.[id];
  const chosen = useAppSelector(tempModalFiltersSelector)?.[id];
  // Only whether a gate applies matters here; which one it is gets explained by the row.
  const isClosed = useGate(item) !== undefined;

  const cancel = () => {
    onClose();
    dispatch(clearTempModalFilters());
  };
  // The save must come first: cancel empties the very set that it copies from. Cancel then closes
  // the sheet as well.
  const done = () => {
    dispatch(saveTempSelectedFilters());
    cancel();
  };
  const choose = (optionId: number | string, name: string, isSingle: boolean) =>
    dispatch(saveTempModalFilters(id, optionId, name, isSingle));

  // Comes after the hooks, so that their order is the same for both kinds of list. The list passes
  // one argument more than choose takes, and the first is dropped.
  if (id === Id.DateArea) {
    return (
      <DateAreaList
        dataType={SelectableListDataType.SearchFilter}
        isModalVisible={isOpen}
        menuTitle={itemName}
        isCancelButtonVisible={false}
        onCancelModalHandler={cancel}
        onValueChange={(_, ...choice) => choose(...choice)}
      />
    );
  }
  return (
    <FilterOptions
      item={item}
      isOpen={isOpen}
      options={options}
      chosen={chosen}
      isClosed={isClosed}
      onChoose={choose}
      onChooseRange={(range) => dispatch(saveTempModalRangeFilters(id, range))}
      onDone={done}
      onCancel={cancel}
      onReset={() => dispatch(resetSpecificTempModalFilter(id))}
    />
  );
}
