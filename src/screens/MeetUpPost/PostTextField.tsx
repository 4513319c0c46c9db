import { useController, type Control } from 'react-hook-form';

import { CountedInput } from '@/components/CountedInput/CountedInput';
import { t } from '@/localization/translate';

import type { PostTexts } from './texts';

interface PostTextFieldProps {
  control: Control<PostTexts>;
  name: keyof PostTexts;
  title: string;
  placeholder: string;
  maxLength: number;
  multiline?: boolean;
  testID: string;
}

const remaining = (count: number) => t('meetUpPost.WordsRemaining', { count });

/** One of the texts of a post. Only the field itself is drawn again at a keystroke. */
export function PostTextField({ control, name, multiline = false, ...input }: PostTextFieldProps) {
  const { field } = useController({ control, name });
  return (
    <CountedInput
      {...input}
      value={field.value}
      onChangeText={field.onChange}
      remaining={remaining}
      multiline={multiline}
      isClearable={!multiline}
    />
  );
}
