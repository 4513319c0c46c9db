/**
 * Supplies the Portuguese wording for a chat, its alerts and its send confirmation. Several short
 * labels agree in gender with a noun that isn't in them: "Lida" and "Não enviada" are feminine
 * because they speak of a mensagem, and "Ela some" refers back to the foto in the title above it.
 * Reusing one of them for a masculine noun would read wrongly. The number in the confirmation goes
 * before a plural, so point 5 gives "Usa 5 pontos". The space that closes each messagePrefix
 * string keeps it apart from text joined after it, and genreName gets its quotation marks from the
 * string.
 */
export default {
  TypeYourMessage: 'Mensagem',
  Copy: 'Copiar',
  DeleteImage: 'Apagar foto',
  DeletedImageMessage: '{{name}} apagou a foto',
  OfficialUser: 'Conta oficial',
  ReportViolation: 'Denunciar',
  Read: 'Lida',
  Sending: 'Enviando',
  Send: 'Enviar',
  Attach: 'Anexar',
  Album: 'Galeria',
  Camera: 'Câmera',
  Template: 'Modelos',
  Calendar: 'Marcar encontro',
  Gift: 'Presente',
  Hidden: 'Mensagem para membros pagantes',
  SeeReadMark: 'Veja se foi lida',
  NewMessages: 'Mensagens novas',
  scheduleBanner: {
    Title: 'Que tal um encontro?',
    DetailButtonLabel: 'Marcar',
  },
  alert: {
    buttonLabel: {
      Retry: 'Tentar de novo',
      Close: 'Fechar',
      Cancel: 'Cancelar',
      Send: 'Enviar',
    },
    networkError: {
      Title: 'Não foi possível carregar as mensagens',
    },
    notSent: {
      Title: 'Não enviada',
      DroppedPhoto: 'A foto que você escolheu antes não foi enviada.',
    },
    lackCoin: {
      Title: 'Moedas insuficientes',
      Message: 'Você pode comprar mais moedas agora.',
      SeeMore: 'Comprar moedas',
    },
    warningWords: {
      Title: 'Enviar assim mesmo?',
      Message: 'Algumas palavras podem magoar a outra pessoa.',
    },
    remittanceWords: {
      Title: 'É sobre dinheiro?',
      Message: 'Nunca mande dinheiro a quem você conheceu aqui. Enviar esta mensagem?',
    },
    isIncomingBlocked: {
      Title: 'Você não pode enviar mensagens a este membro',
    },
    isDeletedUser: {
      Title: 'Este membro saiu',
    },
    deleteImage: {
      Title: 'Apagar esta foto?',
      Message: 'Ela some para vocês dois.',
      Cancel: 'Cancelar',
      Delete: 'Apagar',
    },
    recommendGold: {
      Title: 'Só para membros Gold',
      Message: 'Membros Gold veem quando suas mensagens foram lidas.',
      SeeMore: 'Ver mais',
    },
  },
  empty: {
    WarningTitle: 'Fique em segurança',
    WarningBody:
      'Nunca mande dinheiro e não passe seus contatos nem seu endereço antes de confiar. Denuncie o que parecer errado.',
    Match: 'Você e {{name}} deram match',
    MatchDate: 'Desde o match: {{time}}',
    MessagePromoteWord: 'Diga oi!',
  },
  messagePrefix: {
    Genre: 'Encontrei você em "{{genreName}}". ',
    MeetUp: 'Vi seu convite. ',
  },
  sendMessageConfirmModal: {
    Title: 'Enviar esta mensagem?',
    Description: 'Usa {{point}} pontos',
    Later: 'Depois',
    Use: 'Enviar',
    DoNotDisplay: 'Não perguntar de novo',
  },
};
