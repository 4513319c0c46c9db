export default {
  tab: {
    Home: 'Início',
    Post: 'Encontros',
    Like: 'Curtidas',
    Talk: 'Conversas',
    ReferFriend: 'Indicar amigos',
    MyPage: 'Meu perfil',
    List: 'Lista',
  },
};
