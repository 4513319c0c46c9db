export default {
  ScreenHeaderName: 'Tag',
  PopularGenreTitle: 'Tag populer',
  GenreTitle: 'Cari berdasarkan tag',
  PeopleAreParticipating: 'anggota',
  joining: 'Ditambahkan',
  SettingTag: '+ Penandaan',
};
