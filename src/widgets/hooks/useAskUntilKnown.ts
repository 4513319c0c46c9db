import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { UnknownAction } from 'redux';

import { useAppDispatch } from '@/store/hooks';
import { getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';

interface Question {
  ask: () => UnknownAction;
  isUnderWay: (state: RootState) => boolean;
  hasFailed: (state: RootState) => boolean;
}

/**
 * For what a screen needs to know once: it is asked for as the screen comes, and whenever there is a new reason. Where no
 * answer came, each visit asks again. The question is always the same object.
 */
export function useAskUntilKnown(reason: unknown, { ask, isUnderWay, hasFailed }: Question): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (reason && !isUnderWay(getState())) dispatch(ask());
  }, [dispatch, reason, ask, isUnderWay]);
  useFocusEffect(
    useCallback(() => {
      if (hasFailed(getState())) dispatch(ask());
    }, [dispatch, ask, hasFailed]),
  );
}
