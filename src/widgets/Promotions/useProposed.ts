import { useMemo, useState } from 'react';

import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { useAppSelector } from '@/store/hooks';

interface Proposed {
  userId: number;
  blacklistAges: readonly number[];
}

/** Whom the reader may see of a list, and whether she has closed that list already. */
export function useProposed<Member extends Proposed>(members: readonly Member[]) {
  const age = useAppSelector((state) => myProfileSelector(state)?.age);
  const [closed, setClosed] = useState<readonly Member[]>();
  const shown = useMemo(
    () => members.filter(({ blacklistAges }) => !age || !blacklistAges.includes(age)),
    [members, age],
  );
  return { shown, isOpen: shown.length > 0 && closed !== members, close: () => setClosed(members) };
}
