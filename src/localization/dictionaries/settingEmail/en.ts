/**
 * English texts for entering the email address that our messages go to.
 */
export default {
  HeaderTitle: 'Email address',
  Save: 'Save',
  Title: 'Email address for our messages',
  EmailPlaceholder: 'Enter your email address',
};
