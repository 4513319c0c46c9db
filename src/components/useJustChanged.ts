import { useEffect, useState } from 'react';

const doubleTapMs = 300;

/** The second tap of a double one would land on what has just taken the place of the first one's button. */
export function useJustChanged(shown: unknown): boolean {
  const [known, setKnown] = useState(shown);
  useEffect(() => {
    const pause = setTimeout(() => setKnown(shown), doubleTapMs);
    return () => clearTimeout(pause);
  }, [shown]);
  return known !== shown;
}
