export default {
  Search: 'Buscar mensagens',
  SentPhoto: 'Você enviou uma foto',
  NoResponse: 'Sem resposta',
  SearchResultCount: '{{count}} mensagens encontradas',
  tab: {
    Matching: 'Matches',
    Interacting: 'Conversas',
    Unread: 'Não lidas',
    NoReply: 'A responder',
  },
  bulkSendMessage: {
    InBulk: 'Para várias',
    ScreenHeaderName: 'Mensagem para várias pessoas',
    Caption: 'Envie a mesma mensagem a todos os matches\ncom quem você ainda não conversou',
    Placeholder: 'Escreva uma mensagem',
    SendButtonTitle: 'Enviar',
    SendSucceeded: 'Enviada',
  },
};
