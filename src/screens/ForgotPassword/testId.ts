/**
 * Gives tests fixed names for the parts of one screen.
 */
export const TestId = {
  CloseButton: 'ForgotPasswordCloseButton',
  Wrapper: 'ForgotPasswordWrapper',
  EmailOrPhoneInput: 'EmailOrPhoneInputForgotPassword',
  SubmitButton: 'SubmitButtonForgotPassword',
} as const;
