/*
 * Searches for banks and writes the picked one into the account draft that the store holds. Typed
 * text leaves as a request, and the rows and their status come back through selectors. A pick
 * updates the draft first and then opens the branch list, so that screen starts from the new bank.
 */
import { useCallback } from 'react';

import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { fetchBanksRequested, resetBanks, selectBankSetting } from '@/features/editBank/actions';
import type { Bank } from '@/features/editBank/records';
import { banksSelector, requestsSelector, tempBankAccountSelector } from '@/features/editBank/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { BankSearchList } from './BankSearchList';
import { searchOf } from './search';

const nameOf = ({ name }: Bank) => name;

export function BankList() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => tempBankAccountSelector(state)?.bankCode);
  // Its identity has to stay the same between renders, because BankSearchList searches again
  // whenever onSearch changes.
  const search = useCallback(
    (text: string) => {
      // For '' the reset goes out first, then a request whose search is undefined. For '0012'
      // there is no reset, just a request with { code: '0012' }.
      if (text === '') dispatch(resetBanks());
      dispatch(fetchBanksRequested(searchOf(text)));
    },
    [dispatch],
  );
  const choose = ({ code: bankCode, name: bankName }: Bank) => {
    // Read at the press, so the spread below carries over the fields already in the draft, such as
    // the account number.
    const account = tempBankAccountSelector(getState());
    // Another bank has other branches.
    const branch = bankCode === account?.bankCode ? {} : { branchCode: undefined, branchName: undefined };
    dispatch(selectBankSetting({ ...account, ...branch, bankCode, bankName }));
    navigateTo(RouteName.EditBankBranchList);
  };
  return (
    <BankSearchList
      name="BankSearch"
      caption={t('editBank.bankList.ListCaption')}
      rows={useAppSelector(banksSelector)}
      status={useAppSelector(requestsSelector).banks}
      onSearch={search}
      labelOf={nameOf}
      chosen={chosen}
      onChoose={choose}
    />
  );
}

export const BankListOptions = settingsFormOptions('editBank.bankList.ScreenHeaderName');
