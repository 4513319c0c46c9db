/**
 * Portuguese texts that take a date from proposed times to a fixed meeting or a cancellation.
 * Submit, EditSubmit and DeleteSubmit in post belong to the member who made the offer;
 * AcceptSubmit and DeclineSubmit in choose belong to the match. An agreed date ends by consent of
 * both, so requestCancel tells the asker that the request was made, while requestedCancel asks the
 * other to agree. The toasts must keep the two stages apart: "Pedido enviado" for the request,
 * "Encontro cancelado" once it is accepted. {{count}} numbers the options in ItemTitle and Clear,
 * giving "Opção 2" and "Limpar a opção 2" for 2.
 */
export default {
  title: {
    Post: 'Seu encontro',
  },
  tabBar: {
    Future: 'Próximos',
    Past: 'Anteriores',
  },
  Passed: 'Já passou',
  gone: {
    Title: 'Este encontro não existe mais',
  },
  post: {
    Title: 'Quando dá para se ver?',
    UpdateTitle: 'Mudar os horários',
    SubTitle: 'Ofereça horários bons para você. Seu match escolhe um.',
    ItemTitle: 'Opção {{count}}',
    Date: 'Dia',
    Time: 'Hora',
    Clear: 'Limpar a opção {{count}}',
    Fewer: 'Menos uma opção',
    More: 'Mais uma opção',
    Help: 'Como funciona',
    NoTimeLeft: 'Hoje não dá mais. Escolha outro dia.',
    Submit: 'Enviar horários',
    DeleteSubmit: 'Retirar',
    EditSubmit: 'Atualizar',
    alert: {
      Header: 'Retirar sua oferta?',
      Body: 'Seu match não poderá mais escolher um desses horários.',
      Confirm: 'Retirar',
      Dismiss: 'Manter',
    },
  },
  choose: {
    Title: 'Qual horário é bom para você?',
    ItemTitle: 'Opção {{count}}',
    DeclineSubmit: 'Nenhum serve',
    AcceptSubmit: 'Marcar',
    alert: {
      Header: 'Recusar todos os horários?',
      Body: 'Seu match será avisado. Depois, você pode oferecer outros horários.',
      Confirm: 'Recusar',
      Dismiss: 'Voltar',
    },
  },
  detail: {
    scheduled: {
      Title: 'Encontro marcado!',
      Submit: 'Pedir para cancelar',
    },
    requestCancel: {
      Title: 'Você pediu para cancelar',
      Submit: 'Fechar',
    },
    requestedCancel: {
      Title: 'Seu match pediu para cancelar',
      Submit: 'Concordar em cancelar',
    },
    invalid: {
      Title: 'Este encontro não está mais marcado',
      Submit: 'Fechar',
    },
    cancelNote: {
      Title: 'Sobre cancelar',
      Body: 'É preciso que os dois concordem. Até lá, o encontro continua valendo.',
    },
    alert: {
      Header: 'Pedir para cancelar?',
      Body: 'O encontro é cancelado quando seu match concordar.',
      Confirm: 'Pedir',
      Dismiss: 'Manter',
    },
  },
  completionToast: {
    Offer: 'Enviado',
    Accept: 'Encontro marcado',
    Decline: 'Recusado',
    Delete: 'Retirado',
    Edit: 'Mudanças enviadas',
    Cancel: 'Pedido enviado',
    AcceptCancel: 'Encontro cancelado',
  },
};
