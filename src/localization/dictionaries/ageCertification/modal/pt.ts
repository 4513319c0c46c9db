/**
 * The Portuguese prompt to confirm one's age before the first message.
 */
export default {
  Title: 'Confirme sua idade',
  Description: 'Para a segurança de todos, verificamos sua idade antes da primeira mensagem.',
  DetailButtonTitle: 'Confirmar idade',
};
