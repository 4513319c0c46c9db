export default {
  ScreenHeaderName: 'Tags',
  PopularGenreTitle: 'Tags populares',
  GenreTitle: 'Pesquisar por tag',
  PeopleAreParticipating: 'membros',
  joining: 'Adicionada',
  SettingTag: '+ Marcação',
};
