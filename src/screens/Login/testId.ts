/**
 * Names the login screen's elements for tests; `as const` keeps each value a literal type.
 */
export const TestId = {
  CloseButton: 'LoginCloseButton',
  Wrapper: 'LoginWrapper',
  RegisterCta: 'RegisterCta',
  EmailOrPhoneInput: 'EmailOrPhoneInput',
  PasswordInput: 'PasswordInput',
  SubmitButton: 'SubmitButton',
  ForgotPasswordButton: 'ForgotPasswordButton',
} as const;
