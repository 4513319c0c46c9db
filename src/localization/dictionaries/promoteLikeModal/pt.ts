/**
 * Portuguese texts for visitors and the button that likes everyone shown.
 */
export default {
  Title: 'Eles visitaram você',
  Button: 'Curtir todos',
};
