/*
 * Shows the search field bound to a real form, empty and with a word, since its clearing button
 * depends on the form's value.
 */
import { useForm } from 'react-hook-form';

import search from '@assets/icons/search/search.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { SearchInput } from './SearchInput';

/**
 * Cancelling sets '' instead of resetting, which would bring "Coffee" back.
 */
function Field({ text }: { text: string }) {
  const { control, setValue } = useForm({ defaultValues: { word: text } });
  return (
    <SearchInput
      control={control}
      name="word"
      placeholder={t('messages.Search')}
      prefixImage={search}
      onCancel={() => setValue('word', '')}
    />
  );
}

export const stories: Stories = {
  Empty: () => <Field text="" />,
  'With a word': () => <Field text="Coffee" />,
};
