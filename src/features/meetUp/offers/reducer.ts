import type { UnknownAction } from 'redux';

import { ActionType as Block, Operator, type BlockAction } from '@/features/block/actions';
import { convertMessageTemplate } from '@/features/messageTemplate/partnerName';
import { ActionType as Profile, type ProfileDetailAction } from '@/features/profileDetail/actions';

import type { InstantDate } from '../instantDates/records';

import { ActionType, type OffersAction } from './actions';
import type { AssociationUserIds, InstantDateSetting } from './records';

/** What men offer a woman for right now, and which of it she wants to get. Its twin `instantDates` is the men's side. */
export interface OffersState extends Partial<AssociationUserIds> {
  /** What the member sees; it may be on its way to the service. */
  instantDateSetting?: Partial<InstantDateSetting>;
  /** What the service has confirmed last. */
  confirmedInstantDateSetting?: Partial<InstantDateSetting>;
  /** How many of her changes are on their way: until the last one is answered, she sees what she has chosen. */
  changingInstantDateSetting: number;
  fetchInstantDateSettingRequesting: boolean;
  fetchAssociationUserIdsRequesting: boolean;
  /** What she has changed while they were being fetched: the answer may not know it yet. */
  bondsMeanwhile?: readonly Bond[];
  /** In the order in which they came; `nextOffer` tells which of them she gets to see. */
  startInstantDates: readonly InstantDate[];
  /** Those that came while the list was being fetched: it may not hold them yet. */
  arrivedMeanwhile?: readonly InstantDate[];
  /** Skipped or answered: a list that was asked for before doesn't bring them back. */
  doneIds: readonly number[];
  /** The answer that the member is writing to an offer. */
  instantDateMessage: string;
  /** What became of her answers, by the offers' ids. */
  applyInstantDates: Readonly<Record<number, 'requesting' | 'succeeded' | 'failed'>>;
}

/** Somebody joins or leaves the blocked or the matched. */
interface Bond {
  list: keyof AssociationUserIds;
  userId: number;
  isOn: boolean;
}

const initialState: OffersState = {
  changingInstantDateSetting: 0,
  fetchInstantDateSettingRequesting: false,
  fetchAssociationUserIdsRequesting: false,
  startInstantDates: [],
  doneIds: [],
  instantDateMessage: '',
  applyInstantDates: {},
};

/** What the service holds, by an answer to a change or to a question. */
function confirmed(state: OffersState, setting: Partial<InstantDateSetting>): OffersState {
  const isChosen = state.changingInstantDateSetting > 0;
  return {
    ...state,
    confirmedInstantDateSetting: setting,
    instantDateSetting: isChosen ? { ...setting, ...state.instantDateSetting, id: setting.id } : setting,
  };
}

const answeredChange = (state: OffersState, setting: Partial<InstantDateSetting>) =>
  confirmed({ ...state, changingInstantDateSetting: state.changingInstantDateSetting - 1 }, setting);

const joined = (offers: readonly InstantDate[], others: readonly InstantDate[] = []) => [
  ...offers,
  ...others.filter(({ id }) => !offers.some((offer) => offer.id === id)),
];

const without = (state: OffersState, offerId: number): OffersState => ({
  ...state,
  startInstantDates: state.startInstantDates.filter(({ id }) => id !== offerId),
});

const done = (state: OffersState, id: number): OffersState => ({
  ...without(state, id),
  doneIds: [...state.doneIds, id],
});

const answered = (state: OffersState, id: number, outcome: OffersState['applyInstantDates'][number]) => ({
  ...state,
  applyInstantDates: { ...state.applyInstantDates, [id]: outcome },
});

const bound = (state: OffersState, bond: Bond): OffersState => {
  const { list, userId, isOn } = bond;
  const ids = state[list];
  // Profiles change often, and seldom by a new match.
  if (!state.bondsMeanwhile && (!ids || ids.includes(userId) === isOn)) return state;
  const others = ids?.filter((id) => id !== userId);
  return {
    ...state,
    [list]: others && [...others, ...(isOn ? [userId] : [])],
    bondsMeanwhile: state.bondsMeanwhile && [...state.bondsMeanwhile, bond],
  };
};

const matched = (state: OffersState, userId: number) =>
  bound(state, { list: 'matchUserIds', userId, isOn: true });

export function offersReducer(state = initialState, unknown: UnknownAction): OffersState {
  const action = unknown as OffersAction | BlockAction | ProfileDetailAction;
  switch (action.type) {
    case ActionType.FetchInstantDateSettingRequested:
      return { ...state, fetchInstantDateSettingRequesting: true };
    case ActionType.FetchInstantDateSettingFailed:
      return { ...state, fetchInstantDateSettingRequesting: false };
    case ActionType.FetchInstantDateSettingSucceeded:
      return confirmed({ ...state, fetchInstantDateSettingRequesting: false }, action.instantDateSetting);
    case ActionType.SetInstantDateSetting:
      return { ...state, instantDateSetting: action.instantDateSetting };
    case ActionType.UpdateInstantDateSettingRequested:
      return { ...state, changingInstantDateSetting: state.changingInstantDateSetting + 1 };
    case ActionType.UpdateInstantDateSettingSucceeded:
      return answeredChange(state, { ...state.confirmedInstantDateSetting, ...action.instantDateSetting });
    case ActionType.UpdateInstantDateSettingFailed:
      // A switch never claims what the service hasn't taken. Without its number it counts as missing, and is fetched.
      return answeredChange(state, { ...state.confirmedInstantDateSetting, id: undefined });
    case ActionType.FetchAssociationUserIdsRequested:
      return { ...state, fetchAssociationUserIdsRequesting: true, bondsMeanwhile: [] };
    case ActionType.FetchAssociationUserIdsFailed:
      return { ...state, fetchAssociationUserIdsRequesting: false, bondsMeanwhile: undefined };
    case ActionType.FetchAssociationUserIdsSucceeded: {
      const { blockUserIds, matchUserIds } = action;
      const fetched: OffersState = {
        ...state,
        fetchAssociationUserIdsRequesting: false,
        bondsMeanwhile: undefined,
        blockUserIds,
        matchUserIds,
      };
      return (state.bondsMeanwhile ?? []).reduce(bound, fetched);
    }
    case Block.OperateBlockSuccess: {
      const { targetUserId: userId, operator } = action;
      return bound(state, { list: 'blockUserIds', userId, isOn: operator === Operator.Block });
    }
    // Only those who have matched have a room.
    case Profile.UpdateProfile:
      return action.updateProfileParams.roomId ? matched(state, action.userId) : state;
    case ActionType.FetchInstantDatesRequested:
      return { ...state, arrivedMeanwhile: [] };
    case ActionType.FetchInstantDatesSucceeded:
      return {
        ...state,
        startInstantDates: joined(action.instantDates, state.arrivedMeanwhile).filter(
          ({ id }) => !state.doneIds.includes(id),
        ),
        arrivedMeanwhile: undefined,
      };
    case ActionType.FetchInstantDatesFailed:
      return { ...state, arrivedMeanwhile: undefined };
    case ActionType.AddStartInstantDate: {
      const { startInstantDates, arrivedMeanwhile } = state;
      return {
        ...state,
        startInstantDates: joined(startInstantDates, [action.instantDate]),
        arrivedMeanwhile: arrivedMeanwhile && joined(arrivedMeanwhile, [action.instantDate]),
      };
    }
    case ActionType.DeleteStartInstantDate:
      return without(state, action.id);
    case ActionType.SkipInstantDateRequested:
      return done(state, action.id);
    case ActionType.SetInstantDateMessage:
      return { ...state, instantDateMessage: action.message };
    case ActionType.ApplyInstantDateRequested:
      return answered(done(state, action.id), action.id, 'requesting');
    case ActionType.ApplyInstantDateSucceeded: {
      const { id, userId, name = '', message } = action;
      // What she has written since is for the next one. A closed form has left room for a name again.
      const isOld = convertMessageTemplate(state.instantDateMessage, name).trim() === message;
      return {
        ...answered(matched(state, userId), id, 'succeeded'),
        instantDateMessage: isOld ? '' : state.instantDateMessage,
      };
    }
    case ActionType.ApplyInstantDateFailed:
      return answered(
        // Where the service still holds it, it may come back.
        { ...state, doneIds: state.doneIds.filter((id) => id !== action.id) },
        action.id,
        'failed',
      );
    default:
      return state;
  }
}
