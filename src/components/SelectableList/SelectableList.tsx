import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';

import { List } from '@/components/List/List';

import { ListItem } from './ListItem';
import {
  acceptsMore,
  rowsOf,
  SelectableListDataType,
  type OptionSource,
  type SelectableOption,
} from './options';

type OfSearchFilter = typeof SelectableListDataType.SearchFilter;

interface CommonProps<T extends SelectableOption> {
  /** The options with their ticks; the list itself never ticks one. */
  data?: OptionSource<T> | null;
  /** After each choice the pop-up is closed by `onDoneModalHandler`. */
  isSingleOption?: boolean;
  onDoneModalHandler?: () => void;
  testID?: string;
  /** How many may be ticked; without it, or with 0, all of them. */
  selectableMaxCount?: number;
}

type Report<T extends SelectableOption> =
  | {
      selectableListDataType: OfSearchFilter;
      /** Names the filter, and comes back first in each report. */
      componentId?: string;
      onValueChange: (
        componentId: string | undefined,
        id: T['id'],
        name: string,
        isSingleOption: boolean,
      ) => void;
    }
  | {
      selectableListDataType: Exclude<SelectableListDataType, OfSearchFilter>;
      componentId?: string;
      onValueChange: (option: T) => void;
    };

export type SelectableListProps<T extends SelectableOption> = CommonProps<T> & Report<T>;

/** A list of named options to tick. It reports taps; the screen passes the changed options back in. */
export function SelectableList<T extends SelectableOption>(props: SelectableListProps<T>) {
  const { data, isSingleOption = false, testID, selectableMaxCount } = props;
  const rows = useMemo(() => rowsOf(data), [data]);
  const isOpen = acceptsMore(rows, selectableMaxCount);

  const latest = useRef({ props, rows });
  useLayoutEffect(() => {
    latest.current = { props, rows };
  });
  // Always the same function, so that a tap redraws only the rows that change.
  const press = useCallback((id: SelectableOption['id'], name: string) => {
    const { props: now, rows: options } = latest.current;
    const isSingle = now.isSingleOption ?? false;
    if (now.selectableListDataType === SelectableListDataType.SearchFilter) {
      now.onValueChange(now.componentId, id, name, isSingle);
    } else {
      const option = options.find((row) => row.id === id);
      if (option) now.onValueChange(option);
    }
    if (isSingle) now.onDoneModalHandler?.();
  }, []);

  return (
    <List
      testID={testID}
      data={rows}
      extraData={isOpen}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ListItem
          // A row that is used again for another option must not keep the last one's notice.
          key={item.id}
          item={item}
          onPress={press}
          isShowAlert={!isOpen && !item.isSelected}
          selectableMaxCount={selectableMaxCount}
          isSingleOption={isSingleOption}
        />
      )}
    />
  );
}
