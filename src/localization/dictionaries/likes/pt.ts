/**
 * Portuguese texts for received likes and messages, the match screen and the time-period headings.
 * Placeholder names stay in English because the same names serve all four languages. A count of 3
 * turns monthsAgo into "3 meses atrás", and lookAtMe quotes the same "Olhe para mim" that heads
 * its time period.
 */
export default {
  ScreenHeaderName: 'Curtidas',
  buttons: {
    Next: 'Próximo',
    SendMessage: 'Enviar mensagem',
    Match: 'Dar match',
  },
  match: {
    DMText: 'A conversa está liberada.',
    DMSubText: 'Você já pode enviar mensagens',
    MatchingText: 'Deu match',
    MatchingSubText: 'Parabéns!',
    DontShowThisScreenAgainText: 'Não mostrar esta tela de novo',
  },
  timePeriods: {
    lookAtMe: 'Olhe para mim',
    thisWeek: 'Esta semana',
    thisMonth: 'Este mês',
    past: 'Antes',
    hourAgo: 'Na última hora',
    monthsAgo: '{{count}} meses atrás',
  },
  messageType: {
    like: '{{nickname}} Enviou-lhe um Like',
    likeResponse: 'Você foi combinado com o {{nickname}} que você gostou',
    lookAtMe: 'Você recebeu uma mensagem de {{nickname}} via "Olhe para mim"',
    wantedToMeet: '{{nickname}} Mensageie seu post',
    directMessage: '{{nickname}} Enviei-lhe uma mensagem direta',
  },
  messageHeader: {
    toYou: 'Mensagem para você',
  },
  messageBody: {
    toYou: 'Você recebeu uma mensagem',
  },
  skip: 'Pular',
};
