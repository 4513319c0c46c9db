/**
 * Portuguese prompt to pay for continuing a chat with the person in {{userName}}.
 */
export default {
  modal: {
    Description: 'Seja membro pagante para continuar a conversa com {{userName}}',
    DetailButtonTitle: 'Ver os planos',
  },
};
