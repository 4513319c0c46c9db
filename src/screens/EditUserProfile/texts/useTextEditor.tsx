import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { useForm, useWatch, type Control } from 'react-hook-form';
import { Platform } from 'react-native';

import { keepDraft, type DraftKey } from '@/features/drafts/actions';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { updateProfile } from '@/features/editProfile/actions';
import type { EditedProfile } from '@/features/editProfile/records';
import { isTextChangingSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';

import { SaveButton } from '../SaveButton';
import { StyledRemaining } from './styles';

export interface Entry {
  text: string;
}

export interface TextPlan {
  /** The service's name for the text. */
  name: 'tweet' | 'name' | 'dream' | 'hobby' | 'comment';
  /** As typed: blanks count, and most emoji count two. */
  min: number;
  max: number;
  /** What the field begins with. */
  openingText: (profile: EditedProfile) => string;
  /** Whether the text has to stay as it is for now. */
  isLocked?: (profile: EditedProfile) => boolean;
}

/**
 * What the field itself lets in. Browsers wait until kana have been converted; phones count them as they are typed, so
 * they get some room, and only what can be saved goes by the limit.
 */
export const mostTyped = (max: number) => (Platform.OS === 'web' ? max : max + 30);

interface SaveTextProps extends Pick<TextPlan, 'min' | 'max'> {
  control: Control<Entry>;
  stored: string;
  isLocked: boolean;
  onSave: (text: string) => void;
}

/** Redrawn at each keystroke, while the screen isn't. */
function SaveText({ control, min, max, stored, isLocked, onSave }: SaveTextProps) {
  const text = useWatch({ control, name: 'text' });
  const fits = text.length >= min && text.length <= max;
  return <SaveButton isEnabled={fits && text !== stored && !isLocked} onPress={() => onSave(text)} />;
}

/** How many characters may still be typed. */
export function Remaining({ control, max }: { control: Control<Entry>; max: number }) {
  const { length } = useWatch({ control, name: 'text' });
  return (
    <StyledRemaining $isTooLong={length > max}>
      {t('editUserProfile.editTextCommon.Remain', { remainCount: max - length })}
    </StyledRemaining>
  );
}

/**
 * One text of the profile while it is being rewritten; the header's button saves it. Nobody types before the text is
 * known: what they saved would replace it.
 */
export function useTextEditor(profile: EditedProfile, { name, min, max, openingText, isLocked }: TextPlan) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const stored = openingText(profile);
  const isTextLocked = Boolean(isLocked?.(profile));
  const [isSaved, setSaved] = useState(false);
  const draftKey: DraftKey = `profileText/${name}`;
  const [text] = useState(() => draftOf<string>(draftKey) ?? stored);
  const { control, getValues, setValue } = useForm<Entry>({ defaultValues: { text } });
  const unsaved = () => {
    const typed = getValues('text');
    return isSaved || typed === stored ? undefined : typed;
  };
  useKeepDraft(draftKey, unsaved, isTextChangingSelector(name));

  // It may be fetched anew meanwhile: that fills the field, unless something was typed.
  const last = useRef(stored);
  useLayoutEffect(() => {
    if (getValues('text') === last.current) setValue('text', stored);
    last.current = stored;
  }, [stored, getValues, setValue]);

  useLayoutEffect(() => {
    const save = (entry: string) =>
      void dispatch(
        updateProfile(name, entry, () => {
          setSaved(true);
          // The editor may have gone meanwhile.
          dispatch(keepDraft(draftKey, undefined));
        }),
      );
    navigation.setOptions({
      headerRight: () => (
        <SaveText
          control={control}
          min={min}
          max={max}
          stored={stored}
          isLocked={isTextLocked || isSaved}
          onSave={save}
        />
      ),
    });
  }, [navigation, dispatch, control, name, draftKey, min, max, stored, isTextLocked, isSaved]);

  return { control, setValue, isSaved };
}
