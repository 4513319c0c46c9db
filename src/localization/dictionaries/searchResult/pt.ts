/**
 * Portuguese texts for the member results, with short list names, the Gold-only notice and load
 * failures. Message says that Gold requires paid membership, and its two variants say which list
 * is reserved. The failed group splits Title, Caption and Button, whereas More packs failure and
 * retry into one line.
 */
export default {
  ScreenHeaderName: 'quorel',
  SearchResultWomanRecommended: 'Sugestões',
  SearchResultWomanNewUsers: 'Novidades',
  SearchResultWomanNewestLogin: 'Ativos',
  SearchResultManGoldVip: 'GOLD & VIP',
  badges: {
    goldMemberBadge: 'Só Gold',
  },
  alertGoldMemberOnly: {
    Title: 'Recurso exclusivo para membros Gold.',
    Message: 'Para ser membro Gold, é preciso ser membro pago.',
    MessageForNewUsers: 'Só membros Gold podem ver quem acabou de chegar.',
    MessageForNewestLogin: 'Só membros Gold podem ver quem esteve ativo por último.',
    Close: 'Fechar',
    ShowDetail: 'Ver detalhes',
  },
  DisplaySwitching: 'Mudar exibição',
  SearchByMovie: 'Buscar por vídeo',
  SearchByList: 'Buscar na lista',
  failed: {
    Title: 'Não foi possível carregar os membros',
    Caption: 'Tente novamente em instantes.',
    Button: 'Tentar novamente',
    More: 'Não foi possível carregar mais membros. Tentar novamente',
  },
};
