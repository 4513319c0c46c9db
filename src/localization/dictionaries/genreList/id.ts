/**
 * Indonesian text for browsing tags. With needPoints 10, Locked reads “10pt untuk membuka
 * anggota”.
 */
export default {
  ScreenHeaderName: 'Tag',
  PopularGenreTitle: 'Tag populer',
  GenreTitle: 'Cari berdasarkan tag',
  PeopleAreParticipating: 'anggota',
  joining: 'Ditambahkan',
  Locked: '{{needPoints}}pt untuk membuka anggota',
  About: 'Tentang tag',
  SettingTag: '+ Penandaan',
};
