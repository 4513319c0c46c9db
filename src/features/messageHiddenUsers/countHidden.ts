import { call } from 'typed-redux-saga';

import { getHiddenUsers, parseHiddenUsersResponse } from './api';
import { pageSize } from './reducer';

/** How many of these members' conversations the service keeps out of the Talk tab. For `makeSure`. */
export function* countHidden(memberIds: readonly number[]) {
  const hidden = new Set<number>();
  for (let page = 1, isLast = false; !isLast; page += 1) {
    const { rows, sent } = parseHiddenUsersResponse(yield* call(getHiddenUsers, page));
    for (const { userId } of rows) if (memberIds.includes(userId)) hidden.add(userId);
    isLast = sent < pageSize || hidden.size === memberIds.length;
  }
  return hidden.size;
}
