import type { SearchFilterItem } from '@/features/searchFilter/catalogue';

import type { Gate } from './gates';

export interface RowProps {
  item: SearchFilterItem;
  /** The member wants to use a filter that is closed to them. */
  onClosed: (item: SearchFilterItem, gate: Gate) => void;
}
