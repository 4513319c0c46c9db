/*
 * Shows the free-word field empty, filled and locked. The first two keep their text in state, as
 * the field shows just what it is given.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { SearchTextInput, StyledUnableTextInput } from './SearchTextInput';

/**
 * `start` counts at the first render only.
 */
function FreeWord({ start }: { start: string }) {
  const [text, setText] = useState(start);
  return (
    <SearchTextInput
      value={text}
      placeholder={t('searchFilter.otherProfile.FreeWriting')}
      onChangeText={setText}
      onClearText={() => setText('')}
    />
  );
}

export const stories: Stories = {
  empty: () => <FreeWord start="" />,
  'with a text': () => <FreeWord start="カフェ" />,
  locked: StyledUnableTextInput,
};
