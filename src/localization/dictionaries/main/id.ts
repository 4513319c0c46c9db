export default {
  tab: {
    Home: 'Beranda',
    Post: 'Ajakan',
    Like: 'Like!',
    Talk: 'Obrolan',
    ReferFriend: 'Ajak Teman',
    MyPage: 'Profilku',
    List: 'Daftar',
  },
};
