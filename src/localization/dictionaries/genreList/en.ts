/**
 * English text for browsing tags. PeopleAreParticipating has no placeholder, so a number must be
 * joined from outside.
 */
export default {
  ScreenHeaderName: 'Appeal Tag',
  PopularGenreTitle: 'Popular Tags',
  GenreTitle: 'Search by tag',
  PeopleAreParticipating: 'members',
  joining: 'Added',
  Locked: '{{needPoints}}pt to open a member',
  About: 'About tags',
  SettingTag: '+ Tag settings',
};
