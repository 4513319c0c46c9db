import { useEffect } from 'react';
import type { FieldValues, UseFormWatch } from 'react-hook-form';

import { keepProfileDraft } from '@/features/profileRegistration/actions';
import type { ProfileDraft } from '@/features/profileRegistration/records';
import { profileDraftSelector } from '@/features/profileRegistration/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

// Phones end clients that lie in the background: nobody should have to enter a step twice.

/** Like `useState`, for a choice that is still there after a restart of the client. */
export function useDraft<K extends keyof ProfileDraft>(key: K) {
  const dispatch = useAppDispatch();
  const value = useAppSelector((state) => profileDraftSelector(state)[key]);
  const keep = (next: ProfileDraft[K]) => void dispatch(keepProfileDraft({ [key]: next }));
  return [value, keep] as const;
}

type TextKey = 'height' | 'dream' | 'tweeting' | 'selfIntroduction';

/** What a form of these texts begins with. */
export function draftedTexts<K extends TextKey>(...keys: K[]) {
  const draft = profileDraftSelector(getState());
  return Object.fromEntries(keys.map((key) => [key, draft[key] ?? ''])) as Record<K, string>;
}

/** Keeps a form's texts as they are typed; no screen is drawn again for it. */
export function useKeepTexts<T extends FieldValues>(watch: UseFormWatch<T>): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const texts = watch((values) => void dispatch(keepProfileDraft(values as ProfileDraft)));
    return () => texts.unsubscribe();
  }, [watch, dispatch]);
}
