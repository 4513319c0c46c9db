import { Operator, type operateBlockSucceeded } from './actions';

interface List<State> {
  removed: (state: State, userId: number) => State;
}

/** A paged list once somebody was blocked: they have left it. A block that is lifted brings nobody back. */
export const withoutBlocked = <State>(
  list: List<State>,
  state: State,
  { operator, targetUserId }: ReturnType<typeof operateBlockSucceeded>,
): State => (operator === Operator.Block ? list.removed(state, targetUserId) : state);
