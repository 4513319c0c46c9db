import { useState } from 'react';

/** Whether it came true while the screen was in front: what was done before, elsewhere, sets nothing going here. */
export function useNews(isTrue: boolean, isActive = true): boolean {
  const [last, setLast] = useState({ isActive: false, isOld: false });
  const isOld = isTrue && (last.isOld || !last.isActive);
  if (last.isActive !== isActive || last.isOld !== isOld) setLast({ isActive, isOld });
  return isTrue && !isOld;
}
