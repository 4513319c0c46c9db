import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { accountNameByType } from '@/features/editBank/accountNameByType';
import { selectBankSetting } from '@/features/editBank/actions';
import { AccountType } from '@/features/editBank/records';
import { tempBankAccountSelector } from '@/features/editBank/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { StyledChoices } from '../styles';
import { ChoiceRow } from './ChoiceRow';

export function BankAccountList() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => tempBankAccountSelector(state)?.accountType);
  const choose = (accountType: number) => {
    const account = tempBankAccountSelector(getState());
    dispatch(selectBankSetting({ ...account, accountType, accountName: accountNameByType(accountType) }));
    navigateTo(RouteName.EditBank);
  };
  return (
    <StyledChoices>
      {(['Normal', 'Checking'] as const).map((name) => (
        <ChoiceRow
          key={name}
          label={t(`editBank.accountList.${name}`)}
          isChosen={chosen === AccountType[name]}
          onPress={() => choose(AccountType[name])}
        />
      ))}
    </StyledChoices>
  );
}

export const BankAccountListOptions = settingsFormOptions('editBank.accountList.ScreenHeaderName');
