import { useCallback, useEffect } from 'react';

import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { fetchBankBranchesRequested, resetBankBranchs, selectBankSetting } from '@/features/editBank/actions';
import type { BankBranch } from '@/features/editBank/records';
import {
  bankBrachesSelector,
  requestsSelector,
  tempBankAccountSelector,
} from '@/features/editBank/selectors';
import { t } from '@/localization/translate';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { BankSearchList } from './BankSearchList';
import { searchOf } from './search';

const labelOf = ({ name, code }: BankBranch) => `${name} : ${code}`;

export function BankBranchList() {
  const dispatch = useAppDispatch();
  const bankCode = useAppSelector((state) => tempBankAccountSelector(state)?.bankCode);
  const chosen = useAppSelector((state) => tempBankAccountSelector(state)?.branchCode);
  const search = useCallback(
    (text: string) => {
      if (bankCode === undefined) return;
      if (text === '') dispatch(resetBankBranchs());
      dispatch(fetchBankBranchesRequested(bankCode, searchOf(text)));
    },
    [dispatch, bankCode],
  );
  // Only a bank has branches.
  useEffect(() => {
    if (bankCode === undefined) goBackFrom(RouteName.EditBankBranchList);
  }, [bankCode]);
  const choose = ({ code: branchCode, name: branchName }: BankBranch) => {
    const account = tempBankAccountSelector(getState());
    dispatch(selectBankSetting({ ...account, branchCode, branchName }));
    navigateTo(account?.accountType ? RouteName.EditBank : RouteName.EditBankAccount);
  };
  return (
    <BankSearchList
      name="BankBranchSearch"
      caption={t('editBank.bankBranchList.ListCaption')}
      rows={useAppSelector(bankBrachesSelector)}
      status={useAppSelector(requestsSelector).bankBranches}
      onSearch={search}
      labelOf={labelOf}
      chosen={chosen}
      onChoose={choose}
    />
  );
}

export const BankBranchListOptions = settingsFormOptions('editBank.bankBranchList.ScreenHeaderName');
