/*
 * Edits the bank account as a draft in the store and sends it off when it is complete and differs
 * from the saved one. Bank, branch and account type come from other screens that write to the same
 * draft, while number and names are typed here. Each keystroke is dispatched and returns through
 * the selector as the field's value. The three choice rows can be pressed once they hold a value.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { digitsOf } from '@/components/digitsOf';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { NextButton } from '@/components/NextButton/NextButton';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import {
  fetchBankAccountRequested,
  selectBankSetting,
  updateBankAccountRequested,
} from '@/features/editBank/actions';
import {
  bankAccountSelector,
  requestsSelector,
  tempBankAccountSelector,
} from '@/features/editBank/selectors';
import { t } from '@/localization/translate';
import { closeRoute, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { StyledFoot, StyledNote, StyledScreen } from '../styles';
import { TestId } from '../testId';
import { InputRow, ValueRow } from '../ValueRow';
import { checkFilledInputAccount, checkSameAccountValue, numberLength } from './form';

/**
 * Ties the text fields to the KeyboardDoneBar below; both sides have to use the same id.
 */
const accessoryId = 'inputAccessoryView';

/** The account that receives a woman's earnings: what was chosen on the lists, and what only she can write. */
export function EditBank() {
  const dispatch = useAppDispatch();
  // Serves as the yardstick for changes; what is typed goes to the draft and leaves this record
  // alone.
  const saved = useAppSelector(bankAccountSelector);
  // Held by the store, since the lists add to it, and since she may go back to them.
  const form = useAppSelector(tempBankAccountSelector) ?? {};
  // Covers the update alone, so fetching the account doesn't bring up the DarkIndicator.
  const isSaving = useAppSelector(requestsSelector).update === 'underWay';
  // The void keeps the result of dispatch from being returned, since React would take a returned
  // value for a clean-up function.
  useEffect(() => void dispatch(fetchBankAccountRequested()), [dispatch]);

  // Gives the props that the typed fields share. A field missing from the draft shows as '', which
  // keeps the input controlled from the first render.
  const field = (name: 'accountNumber' | 'lastName' | 'firstName') => ({
    value: form[name] ?? '',
    inputAccessoryViewID: accessoryId,
    // Dispatches the whole draft with one field replaced, so the choices made on the lists stay in
    // it.
    onChangeText: (text: string) => dispatch(selectBankSetting({ ...form, [name]: text })),
  });
  // Read only now: a text that changes while an input method writes it would be written twice.
  const account = { ...form, accountNumber: digitsOf(form.accountNumber ?? '') };
  // Both checks use the cleaned number. With seven digits the button opens if some compared field
  // differs from the saved account; with six it stays disabled whatever else has changed.
  const canSave = checkFilledInputAccount(account) && !checkSameAccountValue(account, saved);
  const handleSubmit = () => {
    // Besides stopping an incomplete draft, this narrows the type, so the fields taken out below
    // are no longer optional.
    if (!checkFilledInputAccount(account)) return;
    // Taken from account and not from form, so the number that is sent is the one that was
    // checked.
    const { bankCode, branchCode, accountType, accountNumber, firstName, lastName } = account;
    // She may have gone on by then.
    const leave = () => closeRoute(RouteName.EditBankNavigator);
    // The arguments go by position, so their order matters: several of them are codes or names
    // that could be swapped unnoticed. The last one, leave, is handed over here and not called.
    dispatch(
      updateBankAccountRequested(
        bankCode,
        branchCode,
        accountType,
        accountNumber,
        firstName,
        lastName,
        leave,
      ),
    );
  };

  return (
    <>
      <StyledScreen>
        <View>
          <ValueRow
            label={t('editBank.label.Bank')}
            value={form.bankName}
            onPress={form.bankName ? () => navigateTo(RouteName.EditBankList) : undefined}
          />
          <ValueRow
            label={t('editBank.label.Branch')}
            value={form.branchName}
            onPress={form.branchName ? () => navigateTo(RouteName.EditBankBranchList) : undefined}
          />
          <ValueRow
            label={t('editBank.label.Account')}
            value={form.accountName}
            onPress={form.accountName ? () => navigateTo(RouteName.EditBankAccount) : undefined}
          />
          <InputRow
            {...field('accountNumber')}
            testID={TestId.AccountNumberInput}
            label={t('editBank.label.Number')}
            placeholder={t('editBank.placeholder.Number', { limit: numberLength })}
            keyboardType="number-pad"
          />
          <InputRow
            {...field('lastName')}
            testID={TestId.LastNameInput}
            label={t('editBank.label.LastName')}
            placeholder={t('editBank.placeholder.LastName')}
          />
          <InputRow
            {...field('firstName')}
            testID={TestId.FirstNameInput}
            label={t('editBank.label.FirstName')}
            placeholder={t('editBank.placeholder.FirstName')}
          />
        </View>
        <StyledNote>{t('editBank.Hint')}</StyledNote>
        <StyledFoot>
          <NextButton disabled={!canSave} onPress={handleSubmit}>
            {t('editBank.Submit')}
          </NextButton>
          <FootSpace />
        </StyledFoot>
        <KeyboardDoneBar nativeID={accessoryId} />
      </StyledScreen>
      <DarkIndicator loading={isSaving} />
    </>
  );
}

export const EditBankOptions = settingsFormOptions('editBank.ScreenHeaderName');
