import type { UnknownAction } from 'redux';

import { ActionType, type AdvertisementAction } from './actions';
import { convertFetchedAdvertisements } from './placement';
import { AdvType } from './places';
import type { Advertisement } from './records';

export interface AdvertisementState {
  userListAdvertisements: Advertisement[];
  /** Absent until the first answer, or its failure: no advertisement is something else than not knowing of any. */
  userListHeaderAdvertisements?: Advertisement[];
  messageListHeaderAdvertisements: Advertisement[];
  /** The kinds that were asked for and aren't there yet. */
  coming: readonly AdvType[];
}

const initialState: AdvertisementState = {
  userListAdvertisements: [],
  messageListHeaderAdvertisements: [],
  coming: [],
};

const fields: Partial<Record<AdvType, Exclude<keyof AdvertisementState, 'coming'>>> = {
  [AdvType.UserList]: 'userListAdvertisements',
  [AdvType.UserListHeader]: 'userListHeaderAdvertisements',
  [AdvType.MessageListHeader]: 'messageListHeaderAdvertisements',
};

const without = ({ coming }: AdvertisementState, { advType }: AdvertisementAction) =>
  coming.filter((other) => other !== advType);

export function advertisementReducer(state = initialState, unknown: UnknownAction): AdvertisementState {
  const action = unknown as AdvertisementAction;
  switch (action.type) {
    case ActionType.FetchAdvertisement:
      return { ...state, coming: [...without(state, action), action.advType] };
    case ActionType.SuccessFetchAdvertisement: {
      const next = { ...state, coming: without(state, action) };
      const field = fields[action.advType];
      if (!field) return next;
      const ads = convertFetchedAdvertisements(action.advertisements);
      // Lists that hold none stay the very same, so that nothing is drawn again.
      return ads.length === 0 && state[field]?.length === 0 ? next : { ...next, [field]: ads };
    }
    case ActionType.FailedFetchAdvertisement: {
      const next = { ...state, coming: without(state, action) };
      if (action.advType !== AdvType.UserListHeader) return next;
      // Nobody waits on for what failed to come.
      return { ...next, userListHeaderAdvertisements: state.userListHeaderAdvertisements ?? [] };
    }
    default:
      return state;
  }
}
