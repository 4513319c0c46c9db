/**
 * Portuguese texts for the user's own page: age-check status, remaining balances and membership
 * alerts. Women without a plan are pointed to quorel plus, the other three groups to Gold. The
 * noChargingWoman group has LoginTabBody and GoldVipTabBody in place of Body, so a lookup of Body
 * there finds nothing.
 */
export default {
  ScreenHeaderName: 'Meu perfil',
  Status: 'Status',
  AgeUnconfirmed: 'Idade não confirmada',
  UnderReview: 'Em análise',
  AgeConfirmed: 'Idade confirmada',
  RemainingLikes: 'Curtidas',
  RemainingPoints: 'Pontos',
  RemainingCoins: 'Moedas',
  alerts: {
    noChargingWoman: {
      Header: 'Exclusivo para membros quorel plus',
      LoginTabBody: 'Seja membro quorel plus para ver os perfis de quem esteve ativo por último.',
      GoldVipTabBody: 'Seja membro quorel plus para ver os perfis de membros Gold e VIP.',
    },
    noChargingMember: {
      Header: 'Exclusivo para membros Gold',
      Body: 'Para ser membro Gold, primeiro é preciso ser membro pago.',
    },
    paidMemberNewUsers: {
      Header: 'Exclusivo para membros Gold',
      Body: 'Seja membro Gold para ver os perfis de quem acabou de chegar.',
    },
    paidMemberNewestLogin: {
      Header: 'Exclusivo para membros Gold',
      Body: 'Seja membro Gold para ver os perfis de quem esteve ativa por último.',
    },
  },
};
