import { useWatch, type Control, type FieldPath, type FieldValues } from 'react-hook-form';

import { t } from '@/localization/translate';

import { StyledCounter } from './styles';

interface RemainingProps<T extends FieldValues> {
  control: Control<T>;
  name: FieldPath<T>;
  limit: number;
}

/** How many characters may still be written, as typed. Alone it is drawn again at a keystroke. */
export function Remaining<T extends FieldValues>({ control, name, limit }: RemainingProps<T>) {
  const { length } = useWatch({ control, name }) as string;
  return <StyledCounter>{t('profileRegistration.WordsRemaining', { count: limit - length })}</StyledCounter>;
}
