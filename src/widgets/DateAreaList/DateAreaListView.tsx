import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import styled from 'styled-components/native';

import { List } from '@/components/List/List';
import { LimitNotice } from '@/components/SelectableList/LimitNotice';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { fetchDateAreaRequested } from '@/features/dateArea/actions';
import { dateAreaListItemsSelector, dateAreaRequestingSelector } from '@/features/dateArea/selectors';
import { selectProfileSelectorItem, setProfileSelectorItems } from '@/features/editProfile/actions';
import { SelectProfileItemType } from '@/features/editProfile/records';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { SearchFilterOptionsId, type ListFilter } from '@/features/searchFilter/records';
import { tempSelectedFiltersSelector } from '@/features/searchFilter/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { DateAreaRow } from './DateAreaRow';
import { idsOfNames, rowsOf, type AreaRow } from './rows';

export type DateAreaListDataType =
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

/** More may be chosen; the notice only warns. */
const advisedMost = 3;

const { SearchFilter, EditProfile } = SelectableListDataType;

/** The areas that are ticked when the picker opens; nothing until that is known. */
function useSavedAreas(dataType: DateAreaListDataType): number[] | undefined {
  const groups = useAppSelector(dateAreaListItemsSelector);
  const filters = useAppSelector(tempSelectedFiltersSelector);
  const names = useAppSelector((state) => myProfileSelector(state)?.dateArea);
  if (!groups) return undefined;
  if (dataType === EditProfile) return idsOfNames(groups, names ?? '');
  if (dataType !== SearchFilter || !filters) return undefined;
  const options = (filters[SearchFilterOptionsId.DateArea] ?? {}) as ListFilter;
  return Object.keys(options)
    .filter((id) => options[id]?.isSelected)
    .map(Number);
}

const StyledLoading = styled(ActivityIndicator)`
  margin-top: ${20 * unit}px;
`;

/** The notice stands over the sheet's header bar, where it hides neither an area nor Done. */
const StyledOverHeader = styled.View`
  position: absolute;
  top: ${-25 * unit}px;
  right: 13%;
  left: 0;
`;

/** The tree of areas; built afresh each time its sheet opens. */
export function DateAreaListView(props: DateAreaReport) {
  const { dataType } = props;
  const dispatch = useAppDispatch();
  const groups = useAppSelector(dateAreaListItemsSelector);
  const isLoading = useAppSelector(dateAreaRequestingSelector);
  const [open, setOpen] = useState<ReadonlySet<number>>(new Set());
  const rows = useMemo(() => rowsOf(groups ?? [], open), [groups, open]);
  const saved = useSavedAreas(dataType);
  const [chosen, setChosen] = useState<number[]>();
  if (!chosen && saved) setChosen(saved);

  const fetchMissing = useEffectEvent(() => {
    if (!groups) dispatch(fetchDateAreaRequested());
  });
  useEffect(() => fetchMissing(), []);

  const editProfile = (ids: number[]) => {
    const items = ids.map((id) => ({ id, name: '' }));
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

  if (!groups) return isLoading ? <StyledLoading color={theme.colors.quorelPurple.hex} /> : null;
  return (
    <>
      <List
        data={rows}
        extraData={chosen}
        keyExtractor={({ level, id }) => `${level}-${id}`}
        renderItem={({ item }) => (
          <DateAreaRow row={item} isChosen={chosen?.includes(item.id) ?? false} onPress={press} />
        )}
      />
      {(chosen?.length ?? 0) > advisedMost && (
        <StyledOverHeader pointerEvents="none">
          <LimitNotice count={advisedMost} />
        </StyledOverHeader>
      )}
    </>
  );
}
