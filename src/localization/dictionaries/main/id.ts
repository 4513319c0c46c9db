/**
 * Indonesian labels for the main navigation, split into tab names and header actions; Boost and
 * Filter read as in English.
 */
export default {
  tab: {
    Home: 'Beranda',
    Post: 'Ajakan',
    Like: 'Like!',
    Talk: 'Obrolan',
    ReferFriend: 'Ajak teman',
    MyPage: 'Profilku',
    List: 'Daftar',
  },
  header: {
    Boost: 'Boost',
    LiveRanking: 'Peringkat live',
    Notification: 'Notifikasi',
    Help: 'Bantuan',
    Settings: 'Pengaturan',
    Filter: 'Filter',
    Skipped: 'Anggota yang dilewati',
  },
};
