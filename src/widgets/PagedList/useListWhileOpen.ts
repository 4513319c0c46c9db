import { useEffect } from 'react';
import type { UnknownAction } from 'redux';

import { useAppDispatch } from '@/store/hooks';

/** For a list that is fetched afresh at each visit: `ask` for its first page, `forget` it with its screen. */
export function useListWhileOpen(ask: () => UnknownAction, forget: () => UnknownAction): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(ask());
    return () => void dispatch(forget());
  }, [dispatch, ask, forget]);
}
