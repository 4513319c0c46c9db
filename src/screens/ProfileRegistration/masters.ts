import type { MasterEntry } from '@/features/profileRegistration/records';
import { filtersFetchRequested } from '@/features/searchFilter/actions';
import type { SearchFilterOptionsId } from '@/features/searchFilter/records';
import { searchFiltersSelector } from '@/features/searchFilter/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

type Master = Readonly<Record<string, MasterEntry>>;

/** The entries of a master by rising id. */
export const getMaster = (master: Master): MasterEntry[] =>
  Object.values(master).sort((one, other) => one.id - other.id);

/** The same as new records that tell which one is chosen. */
export const getMasterWithSelected = (master: Master, selectedId?: number) =>
  getMaster(master).map((entry) => ({ ...entry, isSelected: entry.id === selectedId }));

const none: Master = {};

/** What there is to choose from, and how to ask for it again when it never arrived. */
export function useMaster(id: SearchFilterOptionsId) {
  const dispatch = useAppDispatch();
  const master = useAppSelector((state) => searchFiltersSelector(state)?.[id]);
  const isLoading = useAppSelector((state) => state.searchFilter.requesting);
  return {
    master: (master ?? none) as Master,
    isMissing: master === undefined,
    missing: { isLoading, onRetry: () => void dispatch(filtersFetchRequested()) },
  };
}
