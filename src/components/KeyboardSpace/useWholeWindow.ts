import { useEffect, useId } from 'react';

import { spaces } from './spaces';

/** The screen keeps its size while it is drawn and the keyboard is open, which lies over its lower part. */
export function useWholeWindow(isWanted = true): void {
  const id = useId();
  useEffect(() => (isWanted ? spaces.add(id) : undefined), [id, isWanted]);
}
