import { createContext, useLayoutEffect, useRef, type ReactNode, type RefObject } from 'react';

/** Until when presses among the rows count for nothing. */
export const CalmContext = createContext<RefObject<number> | undefined>(undefined);

/** As long as a second tap may follow the first. */
const calmMs = 500;

/** When a row leaves, the next one moves under the finger: a hurried second tap isn't meant for it. */
export function CalmRows({ count, children }: { count: number; children: ReactNode }) {
  const until = useRef(0);
  const last = useRef(count);
  useLayoutEffect(() => {
    // A list that begins anew is empty first: what then comes is what the member waits for.
    if (count > 0 && count < last.current) until.current = Date.now() + calmMs;
    last.current = count;
  }, [count]);
  return <CalmContext value={until}>{children}</CalmContext>;
}
