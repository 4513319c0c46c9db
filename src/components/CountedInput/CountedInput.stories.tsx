/*
 * Shows the counted field empty, with several lines and read-only.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { CountedInput } from './CountedInput';

/**
 * The field shows just what it is given, so the text has to live in state here or typing would
 * change nothing. The sample greeting has six characters, which leaves 12 of the 18.
 */
function Field({ start = '', ...look }: { start?: string; multiline?: boolean; editable?: boolean }) {
  const [text, setText] = useState(start);
  return (
    <CountedInput
      {...look}
      title={t('settings.messageTemplateSetting.Titles.MessageTemplate')}
      value={text}
      onChangeText={setText}
      placeholder={t('settings.messageTemplateSetting.Placeholder.Title')}
      maxLength={18}
      remaining={(count) => t('settings.messageTemplateSetting.WordsRemaining', { count })}
    />
  );
}

export const stories: Stories = {
  empty: () => <Field />,
  'several lines': () => <Field multiline start="はじめまして" />,
  'to read only': () => <Field editable={false} start="はじめまして" />,
};
