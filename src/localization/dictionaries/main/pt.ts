/**
 * Portuguese labels for the main navigation, split into tab names and header actions; the Post tab
 * is worded as "dates".
 */
export default {
  tab: {
    Home: 'Início',
    Post: 'Encontros',
    Like: 'Curtidas',
    Talk: 'Conversas',
    ReferFriend: 'Indicar',
    MyPage: 'Meu perfil',
    List: 'Lista',
  },
  header: {
    Boost: 'Boost',
    LiveRanking: 'Ranking de lives',
    Notification: 'Notificações',
    Help: 'Ajuda',
    Settings: 'Configurações',
    Filter: 'Filtrar',
    Skipped: 'Pessoas que você pulou',
  },
};
