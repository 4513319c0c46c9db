import { createContext, useCallback, useLayoutEffect, useRef, type ReactNode } from 'react';

/** Takes each press in here, and tells whether it counts: what it is about may be moving. */
export const PressContext = createContext((): boolean => true);

/** As long as a second tap may follow the first. */
const calmMs = 500;

const nobody: readonly never[] = [];

interface CalmRowsProps {
  count: number;
  /** Who stands in the rows, where others may come in before them by themselves. */
  members?: readonly unknown[];
  children: ReactNode;
}

/**
 * When a row leaves, the next one moves under the finger: a hurried second tap isn't meant for it. Nor is a tap for
 * whom a new row has just moved there, nor the second one on "try again" for who comes by the first.
 */
export function CalmRows({ count, members = nobody, children }: CalmRowsProps) {
  const presses = useRef({ calmUntil: 0, last: 0 });
  const last = useRef({ count, members });
  useLayoutEffect(() => {
    const { current: before } = last;
    const haveMoved =
      count < before.count || before.members.some((member, place) => member !== members[place]);
    const { current } = presses;
    // A list that begins anew is empty first: what then comes is what the member waits for.
    if (count === 0 && before.count > 0) current.last = 0;
    else if (count > 0 && before.count === 0) current.calmUntil = current.last + calmMs;
    else if (count > 0 && haveMoved) current.calmUntil = Date.now() + calmMs;
    last.current = { count, members };
  }, [count, members]);
  const press = useCallback(() => {
    const now = Date.now();
    if (now < presses.current.calmUntil) return false;
    presses.current.last = now;
    return true;
  }, []);
  return <PressContext value={press}>{children}</PressContext>;
}
