/*
 * Puts the choices of one filter into a bottom sheet, either as a pair of range pickers or as a
 * list of rows. What is chosen lives with the parent: each choice is reported at once through
 * `onChoose` or `onChooseRange` and comes back as `chosen`, while Done, Cancel and Reset are
 * handed on for the parent to settle.
 */
import { useMemo } from 'react';

import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { returnDateRangeArray, searchFiltersRangeConverter } from '@/features/searchFilter/filterTexts';
import type {
  FilterEntry,
  FilterOptions as Options,
  ListFilter,
  RangeFilter,
} from '@/features/searchFilter/records';

import { RangePickers } from './RangePickers';

interface FilterOptionsProps {
  item: {
    id: string;
    itemName: string;
    isRangePicker?: boolean;
    isDatePicker?: boolean;
    /**
     * Null reaches the list as false.
     */
    isSingleOption: boolean | null;
  };
  isOpen: boolean;
  /** What the service offers for the filter. */
  options: Options | undefined;
  /**
   * A range with `from` and `to`, or a list filter keyed by option id. Nothing checks which one it
   * is: the casts below rely on its fitting the kind of control that is shown.
   */
  chosen: FilterEntry | undefined;
  /** For whoever may no longer choose: what was chosen can only be taken back. */
  isClosed?: boolean;
  onChoose: (optionId: number | string, name: string, isSingleOption: boolean) => void;
  onChooseRange: (range: RangeFilter) => void;
  onDone: () => void;
  onCancel: () => void;
  /** Takes back all that was chosen here. */
  onReset?: () => void;
}

/** The sheet in which a member chooses for one filter. Nothing counts before Done. */
export function FilterOptions({
  item,
  isOpen,
  options,
  chosen,
  isClosed = false,
  onChoose,
  onChooseRange,
  onDone,
  onCancel,
  onReset,
}: FilterOptionsProps) {
  // An option is selected when `chosen` holds a truthy entry under its id. When the filter is
  // closed, the rest drop out: of the options 1, 2 and 3 with 2 chosen, only 2 stays, and once
  // that is taken back the list is empty.
  const rows = useMemo(
    () =>
      Object.values(options ?? {})
        .map((option) => ({
          ...option,
          isSelected: Boolean((chosen as ListFilter | undefined)?.[option.id]),
        }))
        .filter(({ isSelected }) => isSelected || !isClosed),
    [options, chosen, isClosed],
  );
  // Date values don't depend on `options`. If there are no values at all, the list is shown even
  // for a range picker, so `RangePickers` gets at least one.
  const values = item.isDatePicker ? returnDateRangeArray() : searchFiltersRangeConverter(options);
  return (
    <BottomPopUpModule
      isModalVisible={isOpen}
      menuTitle={item.itemName}
      isDoneButtonVisible
      onDoneModalHandler={onDone}
      onCancelModalHandler={onCancel}
      isResetButtonVisible={onReset !== undefined}
      onResetModalHandler={onReset}
    >
      {item.isRangePicker && values.length > 0 ? (
        <RangePickers
          id={item.id}
          values={values}
          range={chosen as RangeFilter | undefined}
          onChange={onChooseRange}
        />
      ) : (
        <SelectableList
          selectableListDataType={SelectableListDataType.SearchFilter}
          componentId={item.id}
          data={rows}
          isSingleOption={item.isSingleOption ?? false}
          onValueChange={(_, optionId, name, isSingle) => onChoose(optionId, name, isSingle)}
          onDoneModalHandler={onDone}
        />
      )}
    </BottomPopUpModule>
  );
}
