export default {
  tab: {
    Home: 'Beranda',
    Post: 'Ajakan',
    Like: 'Like!',
    Talk: 'Obrolan',
    ReferFriend: 'pengantar',
    MyPage: 'Profilku',
    List: 'Daftar',
  },
};
