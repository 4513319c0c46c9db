import type { SearchFilterItem } from '@/features/searchFilter/catalogue';

import type { Gate } from '@/widgets/FilterOptions/gates';

export interface RowProps {
  item: SearchFilterItem;
  /** The member wants to use a filter that is closed to them. */
  onClosed: (item: SearchFilterItem, gate: Gate) => void;
}
