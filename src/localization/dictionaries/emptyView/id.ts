export default {
  /** Of any list that didn’t arrive. */
  failed: {
    Title: 'Gagal dimuat',
    Caption: 'Coba lagi sebentar lagi, ya.',
    Button: 'Coba lagi',
    More: 'Lanjutannya gagal dimuat. Coba lagi',
  },
  searchResult: {
    Title: 'Belum ada yang cocok',
    Caption: 'Coba ubah filter untuk menemukan lebih banyak orang.',
    Button: 'Ubah filter',
  },
  genre: {
    Title: 'Belum ada yang menambahkan tag ini',
  },
};
