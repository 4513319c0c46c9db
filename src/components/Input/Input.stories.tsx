import { useForm } from 'react-hook-form';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { Input } from './Input';

function Field({
  value,
  ...props
}: {
  value?: string;
  secureTextEntry?: boolean;
  multiline?: boolean;
  editable?: boolean;
}) {
  const { control } = useForm({ defaultValues: { name: value } });
  return <Input {...props} control={control} name="name" placeholder={t('common.Menu')} />;
}

export const stories: Stories = {
  Empty: () => <Field />,
  Filled: () => <Field value={t('common.Saved')} />,
  Password: () => <Field value="password" secureTextEntry />,
  'Several lines': () => <Field value={t('common.crash.Message')} multiline />,
  'Read only': () => <Field value={t('common.Saved')} editable={false} />,
};
