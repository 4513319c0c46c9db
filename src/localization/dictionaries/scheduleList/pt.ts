/**
 * Portuguese labels for a list of dates; SendingCancel speaks in the first person, ReceivingCancel
 * about the match.
 */
export default {
  Title: 'Encontros',
  NotDetermined: 'Sem horário ainda',
  Feedback: 'Avaliar',
  scheduleStatus: {
    SendingOffer: 'Enviado',
    ReceivingOffer: 'Escolha',
    OfferConfirmed: 'Marcado',
    SendingCancel: 'Pedi cancelar',
    ReceivingCancel: 'Quer cancelar',
  },
};
