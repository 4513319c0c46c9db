/**
 * Portuguese texts for the welcome screen and its carousel, under the same keys as the English
 * ones. The first part of a two-part heading ends with a comma because the second part goes on
 * with the sentence: "Em pouco tempo," and then "encontre alguém". The \n marks set the line ends
 * and have to be moved when a wording changes its length. YouCanMeetIdealExample closes with the
 * entry that says "and much more", so a new example belongs before it.
 */
export default {
  StartQuorelLabel: 'Comece em 3 passos simples',
  StartQuorel: 'Começar no quorel',
  RegistrationSection: 'Criar conta',
  LoginSection: 'Entrar',
  TermsOfUse: 'Termos de uso',
  PrivacyPolicy: 'Política de privacidade',
  Login: 'Já tenho uma conta',
  Male: 'Homem',
  Female: 'Mulher',
  carousel: {
    first: {
      UseQuorelAndGetExtraMeets: 'Com o quorel, mais encontros para você',
    },
    second: {
      SafeAndSecure: 'Com segurança,',
      Meets: 'encontre alguém',
      '24HourMonitoring': 'Monitorado\n24 horas',
      ReportedToThePolice: 'Registrado\nna polícia',
      HighestLevelOfSecurity: 'Segurança\nde alto nível',
    },
    third: {
      Soon: 'Em pouco tempo,',
      YouCanMeet: 'encontre alguém',
      YouCanMeetSoonDescription: 'Nas primeiras 24 horas após o cadastro,\n97% das pessoas têm um match!',
    },
    fourth: {
      Easily: 'Com facilidade,',
      YouCanMeet: 'encontre alguém',
      YouCanMeetEasilyDescription:
        'Escolha o lugar e a data e pronto:\nem média, 3 pessoas\nvão entrar em contato!',
    },
    fifth: {
      Ideal: 'Do seu jeito,',
      YouCanMeet: 'encontre alguém',
      YouCanMeetIdealDescription: 'Use os filtros e encontre\nquem combina com você',
      YouCanMeetIdealExample: {
        HeightAndShape: 'Altura e tipo físico',
        PopularMembers: 'Pessoas populares',
        NewUsers: 'Quem acabou de chegar',
        OnlineNow: 'Online agora',
        PlacesYouWantToGoOnADate: 'Lugares para sair',
        DreamsForTheFuture: 'Sonhos e muito mais...',
      },
    },
  },
};
