/**
 * Portuguese warning about a reported member, under the same keys as English.
 */
export default {
  Title: 'Este membro foi advertido',
  Message: 'Outros membros o denunciaram. Tenha cuidado e nunca mande dinheiro.',
  SeeMore: 'O que isso significa',
  DontShowAgain: 'Não mostrar de novo',
};
