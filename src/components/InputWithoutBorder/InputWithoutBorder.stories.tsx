import { useForm } from 'react-hook-form';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { InputWithoutBorder } from './InputWithoutBorder';

function Field({ value }: { value?: string }) {
  const { control } = useForm({ defaultValues: { name: value } });
  return <InputWithoutBorder control={control} name="name" placeholder={t('common.Menu')} />;
}

export const stories: Stories = {
  Empty: () => <Field />,
  Filled: () => <Field value={t('common.Saved')} />,
};
