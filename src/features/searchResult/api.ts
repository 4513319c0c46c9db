import { wire } from '@/api/profileRecords';
import { UnexpectedReply } from '@/api/record';

import { UsersDataInitialState, type UserListRow, type UsersData } from './records';

/** The list that a reply begins. */
export function searchResultResponseConverter(body: unknown): UsersData {
  const { profiles, sort, disp_count, loaded_page_index, next_target } = wire(body);
  if (!Array.isArray(profiles)) throw new UnexpectedReply('UsersData');
  return {
    ...UsersDataInitialState,
    sort: sort as number,
    profiles: [profiles as UserListRow[]],
    loadedPageIndex: loaded_page_index as number,
    displayCount: disp_count as number,
    nextTarget: next_target as string,
    hasFetched: true,
    isFinishedPaging: profiles.length < Number(disp_count),
  };
}
