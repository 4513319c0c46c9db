/**
 * Portuguese texts for hidden chats; unhideButton opens the wording that the alert's Confirm
 * shortens to "Mostrar".
 */
export default {
  HeaderTitle: 'Conversas ocultas',
  unhideButton: 'Mostrar de novo',
  chatLinkText: 'Abrir a conversa',
  unhideAlert: {
    Title: 'Mostrar esta conversa de novo na sua lista?',
    Cancel: 'Cancelar',
    Confirm: 'Mostrar',
  },
};
