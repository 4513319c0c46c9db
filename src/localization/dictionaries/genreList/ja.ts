/**
 * Japanese text for browsing tags. PeopleAreParticipating starts with the counter 人, so a number
 * belongs directly before it.
 */
export default {
  ScreenHeaderName: 'アピールタグ',
  PopularGenreTitle: '人気のタグ',
  GenreTitle: 'タグからさがす',
  PeopleAreParticipating: '人が参加中',
  joining: '参加中',
  Locked: '開封 {{needPoints}}pt',
  About: 'アピールタグとは',
  SettingTag: '＋ タグ設定',
};
