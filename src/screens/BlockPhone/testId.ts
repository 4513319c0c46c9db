export const TestId = {
  BlockPhoneWrapper: 'BlockPhoneWrapper',
  BlockPhoneInput: 'BlockPhoneInput',
  SubmitBlockPhoneButton: 'SubmitBlockPhoneButton',
  SubmitBulkBlockPhoneButton: 'SubmitBulkBlockPhoneButton',
  ViewBlockPhoneListButton: 'ViewBlockPhoneListButton',
  ListWrapper: 'BlockPhoneListWrapper',
  ListItemUnblockButton: 'BlockPhoneListItemUnblockButton',
} as const;
