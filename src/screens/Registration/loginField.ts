import type { TextInputProps } from 'react-native';

const email: TextInputProps = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'email',
  textContentType: 'emailAddress',
};
const phone: TextInputProps = {
  keyboardType: 'phone-pad',
  autoComplete: 'tel',
  textContentType: 'telephoneNumber',
};

/** The keyboard for the member's login, and what the phone may fill in by itself. */
export const loginField = (byEmail: boolean): TextInputProps => (byEmail ? email : phone);
