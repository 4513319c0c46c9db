import { NavigationContext, type NavigationProp } from '@react-navigation/native';
import { use, useEffect, useState, useSyncExternalStore } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

/** So long do rows wait for what will stand above them, at most. */
const patienceMs = 1000;

type Navigation = Pick<NavigationProp<object>, 'isFocused' | 'addListener'>;

/** Where the member is: at the list, or elsewhere. */
class Visit {
  readonly #navigation?: Navigation;
  #isAtTop = true;
  #tell = () => {};

  constructor(navigation?: Navigation) {
    this.#navigation = navigation;
  }

  /** Whoever comes back to a place further down finds it as it was. */
  readonly isLeftAtTop = () => this.#isAtTop && this.#navigation?.isFocused() === false;

  readonly subscribe = (listener: () => void) => {
    this.#tell = listener;
    const ends = (['focus', 'blur'] as const).map((event) => this.#navigation?.addListener(event, listener));
    return () => ends.forEach((end) => end?.());
  };

  readonly noteScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isAtTop = nativeEvent.contentOffset.y < 8;
    if (isAtTop === this.#isAtTop) return;
    this.#isAtTop = isAtTop;
    this.#tell();
  };
}

type Standing = 'coming' | 'renewed' | 'there';

/**
 * Rows and what stands above them come together, also when a member has pulled the list. From then on nothing above
 * them comes or goes, until they are left.
 */
export function useStanding(
  hasRows: boolean,
  refreshing: boolean,
  isHeaderComing: (state: RootState) => boolean,
) {
  const [last, setStanding] = useState<Standing>(hasRows ? 'there' : 'coming');
  const isWaiting = useAppSelector((state) => last !== 'there' && isHeaderComing(state));
  const standing = !hasRows ? 'coming' : refreshing ? 'renewed' : isWaiting ? last : 'there';
  if (standing !== last) setStanding(standing);
  const isLate = isWaiting && hasRows && !refreshing;
  useEffect(() => {
    const timer = isLate ? setTimeout(setStanding, patienceMs, 'there') : undefined;
    return () => clearTimeout(timer);
  }, [isLate]);

  const navigation = use(NavigationContext);
  const [visit] = useState(() => new Visit(navigation));
  const isLeft = useSyncExternalStore(visit.subscribe, visit.isLeftAtTop);
  return { standing, isRead: standing === 'there' && !isLeft, noteScroll: visit.noteScroll };
}
