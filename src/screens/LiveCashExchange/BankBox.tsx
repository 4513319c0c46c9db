import { View } from 'react-native';

import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { TextButton } from '@/components/TextButton/TextButton';
import { fetchBankAccountRequested, selectBankSetting } from '@/features/editBank/actions';
import {
  bankAccountSelector,
  requestsSelector,
  tempBankAccountSelector,
} from '@/features/editBank/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { StyledBankBox, StyledBankLines, StyledLine, StyledNote } from './styles';
import { TestId } from './testId';

/** Where the money goes, and the way to change it. Nobody is asked for an account that may be there already. */
export function BankBox() {
  const dispatch = useAppDispatch();
  const account = useAppSelector(bankAccountSelector);
  const hasChosen = useAppSelector((state) => {
    const { branchCode, accountType } = tempBankAccountSelector(state) ?? {};
    return branchCode !== undefined && accountType !== undefined;
  });
  const hasFailed = useAppSelector(requestsSelector).account === 'failed';
  if (account === undefined) {
    return (
      <StyledBankBox>
        <View style={{ flex: 1 }}>
          <MissingOptions
            isLoading={!hasFailed}
            text={t('liveCash.AccountMissing')}
            onRetry={() => dispatch(fetchBankAccountRequested())}
          />
        </View>
      </StyledBankBox>
    );
  }
  const edit = () => {
    if (account) dispatch(selectBankSetting(account));
    // For a first one the lists lead to the form. Whoever was there before goes on in it.
    navigateTo(account || hasChosen ? RouteName.EditBank : RouteName.EditBankList);
  };
  return (
    <StyledBankBox>
      <StyledBankLines>
        {account ? (
          <>
            <StyledLine>{t('liveCash.bank.Bank', { name: account.bankName })}</StyledLine>
            <StyledLine>{t('liveCash.bank.Branch', { name: account.branchName })}</StyledLine>
            <StyledLine>{`${account.accountName} ${account.accountNumber}`}</StyledLine>
            <StyledLine>{`${account.lastName} ${account.firstName}`}</StyledLine>
          </>
        ) : (
          <StyledNote>{t('liveCash.DepositToPlaceholder')}</StyledNote>
        )}
      </StyledBankLines>
      <TextButton
        testID={TestId.EditBankButton}
        text={t(account ? 'liveCash.EditBankButton' : 'liveCash.CreateBankButton')}
        textColor={account ? undefined : theme.colors.buttonRed.hex}
        onPress={edit}
      />
    </StyledBankBox>
  );
}
