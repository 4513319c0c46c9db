export default {
  ScreenHeaderName: 'Appeal Tag',
  PopularGenreTitle: 'Popular Tags',
  GenreTitle: 'Search by tag',
  PeopleAreParticipating: 'members',
  joining: 'Added',
  SettingTag: '+ Tag settings',
};
