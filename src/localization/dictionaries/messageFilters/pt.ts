/**
 * Portuguese labels for the chat filters and the alerts about membership. Which Gold message fits
 * depends on the user's present plan: without a paid plan the text asks for one first, with a paid
 * plan it goes straight to the benefit. Both use the same title.
 */
export default {
  MeetToday: 'Livre hoje',
  Online: 'Online',
  Age: 'Idade',
  LivesIn: 'Onde mora',
  AnnualIncome: 'Renda anual',
  Height: 'Altura',
  BodyShape: 'Tipo físico',
  Occupation: 'Profissão',
  LastLogin: 'Último acesso',
  RequestsUntilYouMeet: 'Antes do encontro',
  DrinkingHabit: 'Bebida',
  SmokingHabit: 'Cigarro',
  Children: 'Filhos',
  modal: {
    Title: 'Filtrar conversas',
  },
  alert: {
    quorelPlusOnly: {
      Title: 'Só para membros quorel plus',
      Message: 'Com o quorel plus, você filtra suas conversas com mais detalhes.',
    },
    goldOnlyForFreeUser: {
      Title: 'Só para membros Gold',
      Message: 'Para ser membro Gold, primeiro é preciso ter um plano pago.',
    },
    goldOnlyForPaidUser: {
      Title: 'Só para membros Gold',
      Message: 'Com o Gold, você filtra suas conversas com mais detalhes.',
    },
    Close: 'Fechar',
    SeeDetail: 'Ver mais',
  },
};
