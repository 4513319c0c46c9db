/**
 * Portuguese labels for posting an immediate date, from the form fields to the notice that replies
 * appear among the conversations.
 */
export default {
  ScreenHeaderName: 'Quero um encontro agora',
  Area: 'Onde se encontrar',
  Overview: 'Que tipo de encontro?',
  Budget: 'Orçamento do encontro',
  HideMatch: 'Não mostrar para quem já é seu match',
  PostCompletedTitle: 'Convite publicado',
  PostCompletedDetail: 'Quando alguém responder ao convite, a mensagem aparecerá na sua lista de conversas',
};
