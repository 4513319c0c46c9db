/**
 * Portuguese texts for the chat screen, the bulk message and the help on calls. The \n in Caption
 * fixes where its line breaks. The help branch follows the reader: "male" says "dela" and tells
 * that coins are used after connecting, "female" says "dele" and tells that calling is free and
 * hides the phone number.
 */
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
    InBulk: 'Enviar a todos',
    ScreenHeaderName: 'Mensagem para várias pessoas',
    Caption: 'A mesma mensagem para todos os matches\ncom quem você ainda não falou',
    Placeholder: 'Escreva uma mensagem',
    SendButtonTitle: 'Enviar',
    SendSucceeded: 'Enviada',
  },
  callableUserHelp: {
    male: {
      Title1: 'Ouça a voz dela',
      Title2: 'Converse antes',
      Description1: 'Estas são suas combinações que atendem agora.',
      Description2:
        'Toque numa foto para ver quanto tempo suas moedas duram e ligue. As moedas só são usadas depois de conectar.',
    },
    female: {
      Title1: 'Ouça a voz dele',
      Title2: 'Converse antes',
      Description1: 'Estas são suas combinações que atendem agora.',
      Description2: 'Toque numa foto para ligar. É grátis para mulheres, e ninguém vê seu telefone.',
    },
  },
};
