/**
 * English texts for choosing a country, which is fixed once sign-up has begun.
 */
export default {
  Select: 'Select your country',
  AlertBody: 'Please select the country you live in first.',
  ChangeProhibited: 'You can’t change your country once you’ve started signing up.',
  Japan: 'Japan',
  Indonesia: 'Indonesia',
};
