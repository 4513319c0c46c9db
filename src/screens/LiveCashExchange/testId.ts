/**
 * Names the testID strings in one place, so screens and tests can share them.
 */
export const TestId = {
  EditBankButton: 'EditBankButton',
  AmountInput: 'CashAmountInput',
  AccountNumberInput: 'AccountNumberInput',
  LastNameInput: 'AccountLastNameInput',
  FirstNameInput: 'AccountFirstNameInput',
} as const;
