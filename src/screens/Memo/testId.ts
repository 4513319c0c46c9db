/**
 * Fixed test ids for the memo screen; `as const` keeps them literal.
 */
export const TestId = {
  Wrapper: 'MemoWrapper',
  CategorySelect: 'MemoCategorySelect',
  CategorySelectableList: 'MemoCategorySelectableList',
  BodyInput: 'MemoPostBodyInput',
} as const;
