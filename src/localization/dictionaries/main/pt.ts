export default {
  tab: {
    Home: 'Início',
    Post: 'Encontros',
    Like: 'Curtidas',
    Talk: 'Conversas',
    ReferFriend: 'Refer Friend',
    MyPage: 'Meu perfil',
    List: 'Lista',
  },
};
