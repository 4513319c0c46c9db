import { t } from '@/localization/translate';

import { AccountType } from './records';

export function accountNameByType(type: number): string {
  if (type === AccountType.Normal) return t('editBank.accountValue.Normal');
  return type === AccountType.Checking ? t('editBank.accountValue.Checking') : '';
}
