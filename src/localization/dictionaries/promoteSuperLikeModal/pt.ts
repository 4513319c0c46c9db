/**
 * Portuguese texts for a free message to all the people shown.
 */
export default {
  Title: 'Eles adorariam falar com você',
  Button: 'Escrever a todos de graça',
};
