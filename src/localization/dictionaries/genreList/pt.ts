/**
 * Portuguese text for browsing tags. The word “membros” is plural and doesn't change with the
 * number beside it.
 */
export default {
  ScreenHeaderName: 'Tags',
  PopularGenreTitle: 'Tags populares',
  GenreTitle: 'Pesquisar por tag',
  PeopleAreParticipating: 'membros',
  joining: 'Adicionada',
  Locked: '{{needPoints}}pt para abrir um membro',
  About: 'Sobre as tags',
  SettingTag: '+ Marcação',
};
