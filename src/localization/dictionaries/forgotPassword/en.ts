/**
 * English text for resetting a password by SMS, including the reply for an unknown user.
 */
export default {
  titles: {
    ResetYourLoginPassword: 'Reset your login password.',
  },
  NoUserExists: 'No user exists',
  SendLink: 'Send LINK',
  alert: {
    Title: 'Sent',
    Body: 'We have sent you an SMS. Please use the link in the SMS to reset your password',
    SubmitButton: 'OK',
  },
};
