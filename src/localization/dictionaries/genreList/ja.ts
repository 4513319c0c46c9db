export default {
  ScreenHeaderName: 'アピールタグ',
  PopularGenreTitle: '人気のタグ',
  GenreTitle: 'タグからさがす',
  PeopleAreParticipating: '人が参加中',
  joining: '参加中',
  SettingTag: '＋ タグ設定',
};
