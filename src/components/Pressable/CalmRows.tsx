import { createContext, useLayoutEffect, useRef, type ReactNode, type RefObject } from 'react';

/** Until when presses in here count for nothing, as what they are about is moving. */
export const CalmContext = createContext<RefObject<number> | undefined>(undefined);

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
 * whom a new row has just moved there.
 */
export function CalmRows({ count, members = nobody, children }: CalmRowsProps) {
  const until = useRef(0);
  const last = useRef({ count, members });
  useLayoutEffect(() => {
    const { current: before } = last;
    const haveMoved =
      count < before.count || before.members.some((member, place) => member !== members[place]);
    // A list that begins anew is empty first: what then comes is what the member waits for.
    if (count > 0 && haveMoved) until.current = Date.now() + calmMs;
    last.current = { count, members };
  }, [count, members]);
  return <CalmContext value={until}>{children}</CalmContext>;
}
