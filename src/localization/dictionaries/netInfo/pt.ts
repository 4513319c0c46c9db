/**
 * Portuguese message for a lost connection, with what to do next.
 */
export default {
  ErrorTitle: 'Você está offline',
  OfflineDescription: 'Verifique sua conexão e tente de novo.',
};
