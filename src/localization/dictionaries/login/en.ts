/**
 * English texts for the login form. The 8-character minimum is mere prompt wording; nothing here
 * enforces it.
 */
export default {
  titles: {
    EnterYourInformation: 'Enter your login information.',
  },
  enterEmailOrPhone: 'Enter Phone number or E-mail address',
  enterPassword: 'Enter a password (at least 8 characters)',
  cta: 'Login',
  forgotPassword: 'Forgot your password?',
  registerLabel: "Don't have an account?",
  registerCtaLabel: 'Sign up here',
};
