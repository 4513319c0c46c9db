export default {
  searchResult: {
    Title: 'Belum ada yang cocok',
    Caption: 'Coba ubah filter untuk menemukan lebih banyak orang.',
    Button: 'Ubah filter',
  },
  genre: {
    Title: 'Belum ada yang menambahkan tag ini',
  },
};
