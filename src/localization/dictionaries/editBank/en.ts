/**
 * Words the English form for a bank account and its pickers for bank, branch and type. The Hint
 * fixes the length at 7 digits in its own text, while the number placeholder takes limit, so a new
 * limit means editing the Hint too. By that rule 12345 is entered as 0012345.
 */
export default {
  ScreenHeaderName: 'Bank account',
  bankList: {
    ScreenHeaderName: 'Choose a bank',
    Placeholder: 'Name, reading or code',
    ListCaption: 'Banks',
    Empty: 'Nothing found for this search',
  },
  bankBranchList: {
    ScreenHeaderName: 'Choose a branch',
    ListCaption: 'Branches',
  },
  accountList: {
    ScreenHeaderName: 'Choose a type',
    Normal: 'Ordinary account',
    Checking: 'Checking account',
  },
  accountValue: {
    Normal: 'Ordinary',
    Checking: 'Checking',
  },
  label: {
    Bank: 'Bank',
    Branch: 'Branch',
    Account: 'Type',
    Number: 'Number',
    LastName: 'Last name',
    FirstName: 'First name',
  },
  placeholder: {
    Number: '{{limit}} digits',
    LastName: 'ヤマダ',
    FirstName: 'ハナコ',
  },
  Hint: 'A number with fewer than 7 digits begins with zeros. Write the names as they stand in your bank book.',
  Submit: 'Save',
};
