import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { List } from '@/components/List/List';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { fetchDateAreaRequested } from '@/features/dateArea/actions';
import { dateAreaListItemsSelector, dateAreaRequestingSelector } from '@/features/dateArea/selectors';
import {
  openProfileSelector,
  selectProfileSelectorItem,
  setProfileSelectorItems,
} from '@/features/editProfile/actions';
import { SelectProfileItemType } from '@/features/editProfile/records';
import {
  isStaleSelector,
  myProfileSelector,
  visibleProfileModalSelector,
} from '@/features/editProfile/selectors';
import { SearchFilterOptionsId, type ListFilter } from '@/features/searchFilter/records';
import { tempSelectedFiltersSelector } from '@/features/searchFilter/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { DateAreaRow } from './DateAreaRow';
import { areasOf, idsOfNames, rowsOf, type AreaRow } from './rows';

type DateAreaListDataType =
  | typeof SelectableListDataType.SearchFilter
  | typeof SelectableListDataType.EditProfile
  | typeof SelectableListDataType.InstantDatePost;

export interface Area {
  id: number;
  name: string;
}

/** What a tap on an area tells the screen. Profile editing hears of it through the store. */
export type DateAreaReport =
  | {
      dataType: typeof SelectableListDataType.SearchFilter;
      onValueChange?: (componentId: string, id: number, name: string, isSingleOption: boolean) => void;
    }
  | { dataType: typeof SelectableListDataType.EditProfile; onValueChange?: undefined }
  | { dataType: typeof SelectableListDataType.InstantDatePost; onValueChange?: (area: Area) => void };

/** So many may be chosen. */
const most = 3;

const { SearchFilter, EditProfile } = SelectableListDataType;

/** The areas that are ticked when the picker opens; nothing until that is known. */
function useSavedAreas(dataType: DateAreaListDataType): number[] | undefined {
  const groups = useAppSelector(dateAreaListItemsSelector);
  const filters = useAppSelector(tempSelectedFiltersSelector);
  const names = useAppSelector((state) => myProfileSelector(state)?.dateArea);
  const isStale = useAppSelector(isStaleSelector);
  if (!groups) return undefined;
  if (dataType === EditProfile) return isStale ? undefined : idsOfNames(groups, names ?? '');
  if (dataType !== SearchFilter || !filters) return undefined;
  const options = (filters[SearchFilterOptionsId.DateArea] ?? {}) as ListFilter;
  return Object.keys(options)
    .filter((id) => options[id]?.isSelected)
    .map(Number);
}

/** The tree of areas; built afresh each time its sheet opens. */
export function DateAreaListView(props: DateAreaReport) {
  const { dataType } = props;
  const dispatch = useAppDispatch();
  const groups = useAppSelector(dateAreaListItemsSelector);
  const isLoading = useAppSelector(dateAreaRequestingSelector);
  const [open, setOpen] = useState<ReadonlySet<number>>(new Set());
  const rows = useMemo(() => rowsOf(groups ?? [], open), [groups, open]);
  const saved = useSavedAreas(dataType);
  const hasProfileFailed = useAppSelector((state) => visibleProfileModalSelector(state).hasFailed);
  const [chosen, setChosen] = useState<number[]>();
  if (!chosen && saved) setChosen(saved);

  const fetchMissing = useEffectEvent(() => {
    if (!groups) dispatch(fetchDateAreaRequested());
  });
  useEffect(() => fetchMissing(), []);

  const editProfile = (ids: number[]) => {
    const areas = areasOf(groups ?? []);
    const items = ids.map((id) => ({ id, name: areas.find((area) => area.id === id)?.name ?? '' }));
    dispatch(setProfileSelectorItems(items));
    dispatch(selectProfileSelectorItem(items, SelectProfileItemType.DateArea));
  };

  const isKnown = chosen !== undefined;
  const tellEditor = useEffectEvent(() => {
    // Done saves what the editor holds: first of all the areas that the profile already has.
    if (dataType === EditProfile && chosen) editProfile(chosen);
  });
  useEffect(() => tellEditor(), [isKnown]);

  const press = ({ id, name, isGroup }: AreaRow) => {
    if (isGroup) {
      setOpen((last) => new Set(last.has(id) ? [...last].filter((other) => other !== id) : [...last, id]));
      return;
    }
    const before = chosen ?? [];
    const now = before.includes(id) ? before.filter((other) => other !== id) : [...before, id];
    setChosen(now);
    if (props.dataType === SearchFilter) {
      props.onValueChange?.(SearchFilterOptionsId.DateArea, id, name, false);
    } else if (props.dataType === EditProfile) {
      editProfile(now);
    } else {
      props.onValueChange?.({ id, name });
    }
  };

  if (!groups) {
    return <MissingOptions isLoading={isLoading} onRetry={() => dispatch(fetchDateAreaRequested())} />;
  }
  if (dataType === EditProfile && !chosen) {
    const reopen = () => dispatch(openProfileSelector(SelectProfileItemType.DateArea, true, true));
    return <MissingOptions isLoading={!hasProfileFailed} onRetry={reopen} />;
  }
  const isFull = (chosen?.length ?? 0) >= most;
  return (
    <List
      data={rows}
      extraData={chosen}
      keyExtractor={({ level, id }) => `${level}-${id}`}
      renderItem={({ item }) => {
        const isChosen = chosen?.includes(item.id) ?? false;
        const isBlocked = isFull && !isChosen && !item.isGroup;
        return (
          <DateAreaRow row={item} isChosen={isChosen} limit={isBlocked ? most : undefined} onPress={press} />
        );
      }}
    />
  );
}
