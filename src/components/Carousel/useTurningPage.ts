import { useEffect, useState } from 'react';

import { useReducedMotion } from '@/components/useReducedMotion';

/** The page in front. The next one follows by itself, counted from the last change, whoever made it,
 * unless the member asked for less motion. */
export function useTurningPage(pages: number, restMs: number, isTurning: boolean) {
  const [page, setPage] = useState(0);
  const isStill = useReducedMotion();
  useEffect(() => {
    if (!isTurning || isStill || pages < 2) return undefined;
    const timer = setTimeout(() => setPage((page + 1) % pages), restMs);
    return () => clearTimeout(timer);
  }, [page, pages, restMs, isTurning, isStill]);
  return [page, setPage] as const;
}
