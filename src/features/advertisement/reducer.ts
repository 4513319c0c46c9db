import type { UnknownAction } from 'redux';

import { ActionType, type AdvertisementAction } from './actions';
import { convertFetchedAdvertisements } from './placement';
import { AdvType } from './places';
import type { Advertisement } from './records';

export interface AdvertisementState {
  userListAdvertisements: Advertisement[];
  /** Absent until the first answer: no advertisement is something else than not knowing of any. */
  userListHeaderAdvertisements?: Advertisement[];
  messageListHeaderAdvertisements: Advertisement[];
}

const initialState: AdvertisementState = {
  userListAdvertisements: [],
  messageListHeaderAdvertisements: [],
};

const fields: Partial<Record<AdvType, keyof AdvertisementState>> = {
  [AdvType.UserList]: 'userListAdvertisements',
  [AdvType.UserListHeader]: 'userListHeaderAdvertisements',
  [AdvType.MessageListHeader]: 'messageListHeaderAdvertisements',
};

export function advertisementReducer(state = initialState, unknown: UnknownAction): AdvertisementState {
  const action = unknown as AdvertisementAction;
  if (action.type !== ActionType.SuccessFetchAdvertisement) return state;
  const field = fields[action.advType];
  if (!field) return state;
  const ads = convertFetchedAdvertisements(action.advertisements);
  // Lists that hold none stay the very same, so that nothing is drawn again.
  return ads.length === 0 && state[field]?.length === 0 ? state : { ...state, [field]: ads };
}
