import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useId } from 'react';

import { spaces } from './spaces';

/** For a screen that keeps its size while it is in front: the keyboard lies over its lower part. */
export function useWholeWindow(): void {
  const id = useId();
  useFocusEffect(useCallback(() => spaces.add(id), [id]));
}
