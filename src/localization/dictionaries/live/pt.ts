/**
 * Portuguese texts for live streaming, for the person casting as well as for the viewers. The wish
 * form and the gift alert both have a Send key, but the form's reads "Salvar" because it stores
 * the wish, while the alert's reads "Enviar" because it gives the gift. Placeholders keep their
 * English names: a coin value of 50 gives "Custa 50 moedas." and a count of 12 gives "12
 * assistindo". The three block reasons and seven prohibitions are separate numbered keys in the
 * same order as in the other languages, so a change to that order has to be made in all four.
 */
export default {
  Ready: 'Entrar ao vivo',
  alerts: {
    permissions: {
      Header: 'Permita a câmera e o microfone',
      Body: 'Para que vejam e ouçam você.',
      Later: 'Depois',
      Settings: 'Configurações',
    },
  },
  caution: {
    WebViewTitle: 'Regras das lives',
    DetailText: 'Seja gentil. Ofensas, contatos e conversas sobre dinheiro não são permitidos.',
    DetailButtonText: 'Regras',
  },
  Profile: 'Perfil',
  WatcherCount: '{{count}} assistindo',
  InputGift: 'Escreva seu desejo e escolha um presente',
  LiveReady: 'Tudo pronto. Seu público está esperando!',
  Start: 'Começar a live',
  SwitchCamera: 'Trocar câmera',
  BeautyFilter: 'Filtro de beleza',
  beg: {
    PlaceHolder: 'Qual é o seu desejo?',
    UpdatedModalText: 'O desejo mudou',
    SelectGiftCaption: 'Escolha um presente',
    GiftCaptionForMale: 'Enviar',
    GiftCaptionForFemale: 'Seu desejo',
    contentForm: {
      Title: 'Seu desejo',
      WordsRemaining: 'Restam {{count}}',
      Placeholder: 'Ex.: Tome um café comigo',
      Cancel: 'Cancelar',
      Send: 'Salvar',
    },
    sendGiftAlert: {
      Title: 'Enviar este presente?',
      Caption: 'Custa {{coin}} moedas.',
      Send: 'Enviar',
    },
  },
  alerts: {
    terminate: {
      Title: 'Encerrar sua live?',
      Confirm: 'Encerrar',
    },
    terminated: {
      Title: 'Esta live terminou',
      Confirm: 'OK',
    },
    commentPayment: {
      Header: 'Comentários são para quem tem plano',
      Body: 'Com um plano, você comenta em todas as lives.',
    },
    lackCoin: {
      Title: 'Você não tem moedas suficientes',
    },
    NoEngine: 'Não foi possível conectar sua câmera ou microfone. Tente de novo.',
  },
  blockModal: {
    Title: 'Bloquear esta pessoa?',
    Caption: 'Ela sai da sua live e não pode voltar.',
    Caption2: 'Conte-nos o motivo.',
    Reason1: 'Ofensas',
    Reason2: 'Comentários obscenos',
    Reason3: 'Outros comentários desagradáveis',
    Button: 'Bloquear desta live',
  },
  prohibitedModal: {
    Title: 'Proibido nas lives',
    DetailText: 'Para que todos se sintam seguros, não é permitido:',
    DetailButtonText: 'Todas as regras',
    ConfirmedButtonText: 'Concordo, começar',
    prohibited: {
      Prohibited1: 'Mostrar nudez, roupa íntima ou algo sexual',
      Prohibited2: 'Ofender, ameaçar ou zombar de alguém',
      Prohibited3: 'Divulgar contatos, seus ou de outros',
      Prohibited4: 'Pedir dinheiro ou oferecer serviços',
      Prohibited5: 'Beber demais, fumar ou usar drogas',
      Prohibited6: 'Transmitir dirigindo ou em lugares perigosos',
      Prohibited7: 'Mostrar outras pessoas sem permissão',
    },
  },
};
