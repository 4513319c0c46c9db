/**
 * Portuguese text for resetting a password by SMS, from the request to the sent notice.
 */
export default {
  titles: {
    ResetYourLoginPassword: 'Redefina sua senha.',
  },
  NoUserExists: 'Usuário não encontrado',
  SendLink: 'Enviar link',
  alert: {
    Title: 'Enviado',
    Body: 'Enviamos um SMS para você. Use o link da mensagem para redefinir sua senha.',
    SubmitButton: 'OK',
  },
};
