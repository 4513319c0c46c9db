import { useEffect } from 'react';

import { underWay } from '@/platform/hosts/underWay';

/** For as long as it is there, something is under way that can't be seen yet. */
export function UnderWay() {
  useEffect(() => underWay.add(), []);
  return null;
}
