import { useEffect, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import search from '@assets/icons/search/search.webp';

import { SearchInput } from '@/components/SearchInput/SearchInput';
import { inputMessageSearchKeywords } from '@/features/messages/actions';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { unit } from '@/theme/theme';

import { ScrollState, useMessageListScrollState } from './useMessageListScrollState';

const styles = StyleSheet.create({
  field: { marginTop: 5 * unit, marginHorizontal: 12 * unit, marginBottom: 3 * unit },
  hidden: { display: 'none' },
});

export const InputID = { Search: 'Search' } as const;

const pauseMs = 200;

/** Follows the first change at once, and those that come after it as soon as they pause. */
function useSettled(text: string): string {
  const [settled, setSettled] = useState(text);
  const changedAt = useRef(0);
  useEffect(() => {
    if (text === settled) return undefined;
    if (Date.now() - changedAt.current > pauseMs) setSettled(text);
    changedAt.current = Date.now();
    const timer = setTimeout(setSettled, pauseMs, text);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- what has settled starts no new pause
  }, [text]);
  return settled;
}

/** Between two blanks stands an empty word. */
const keywordsOf = (text: string) => (text === '' ? [] : text.replaceAll('\u3000', ' ').split(' '));

/** The words to find conversations by. It makes room while the member scrolls down. */
export function KeywordField() {
  const dispatch = useAppDispatch();
  const { control, setValue } = useForm({ defaultValues: { [InputID.Search]: '' } });
  const text = useSettled(useWatch({ control, name: InputID.Search }));
  useEffect(() => void dispatch(inputMessageSearchKeywords(keywordsOf(text))), [text, dispatch]);
  useEffect(() => () => void dispatch(inputMessageSearchKeywords([])), [dispatch]);
  const isHidden = useMessageListScrollState() === ScrollState.ScrollingDown;
  return (
    <SearchInput
      control={control}
      name={InputID.Search}
      placeholder={t('messages.Search')}
      prefixImage={search}
      returnKeyType="done"
      onCancel={() => setValue(InputID.Search, '')}
      style={[styles.field, isHidden && styles.hidden]}
    />
  );
}
