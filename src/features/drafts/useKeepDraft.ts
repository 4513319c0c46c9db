import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { useAppDispatch } from '@/store/hooks';
import { currentLogin, getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';

import { keepDraft, type DraftKey } from './actions';

/** What was entered the last time, if the form went away under the member's hands. To be read as a form opens. */
export const draftOf = <Entries>(key: DraftKey): Entries | undefined =>
  getState().drafts.entries[key] as Entries | undefined;

/** A swipe and a header's cross as well; `startOverAt` follows a change that is done. */
const ownWays: readonly string[] = ['GO_BACK', 'POP', 'RESET'];

/**
 * Keeps a form's entries when the passcode lock or a link takes it away: the next opening begins with `draftOf` the same
 * key. Whoever goes back gives them up, but not while they are being saved, which may fail. `read` tells all that is
 * entered, in plain values without photos or secrets, and nothing once it is saved. It is asked at the end only, so a
 * keystroke costs nothing.
 */
export function useKeepDraft<Entries>(
  key: DraftKey,
  read: () => Entries | undefined,
  isSaving: (state: RootState) => boolean = () => false,
): void {
  const dispatch = useAppDispatch();
  const navigation = use(NavigationContext);
  const readNow = useEffectEvent(read);
  const isSavingNow = useEffectEvent(() => isSaving(getState()));
  useEffect(() => {
    const login = currentLogin();
    const begun = JSON.stringify(readNow());
    let isGivenUp = false;
    const stop = navigation?.addListener('beforeRemove', ({ data }) => {
      isGivenUp = ownWays.includes(data.action.type) && !isSavingNow();
    });
    return () => {
      stop?.();
      // A sign-out takes the screens away, too: nothing of it reaches the next member.
      if (currentLogin() !== login) return;
      const entries = isGivenUp ? undefined : readNow();
      // Untouched, it leaves what the store says by now: the last one may have been saved after all.
      if (isGivenUp || JSON.stringify(entries) !== begun) dispatch(keepDraft(key, entries));
    };
  }, [key, navigation, dispatch]);
}
