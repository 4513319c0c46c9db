/**
 * Words the empty and failed lists in Indonesian. The message group has one entry for each view of
 * the conversations, because the same emptiness means different things: under unread and
 * unanswered it is good news, everything read or answered, while under messaging it invites a
 * first hello. freeWord is the only one of that group with a Button, since a search without
 * results leaves the member needing another way on. The meetUp caption mentions filters, so that
 * an empty list isn't taken as proof that no posts exist. Where an entry has no Button, its
 * caption has to explain the situation by itself.
 */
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
  mission: {
    Title: 'Belum ada misi',
  },
  genre: {
    Title: 'Belum ada yang menambahkan tag ini',
  },
  message: {
    matching: {
      Title: 'Belum ada match baru',
      Caption: 'Sukai orang yang menarik buatmu, siapa tahu kalian match.',
    },
    messaging: {
      Title: 'Belum ada pesan',
      Caption: 'Coba sapa salah satu match-mu.',
    },
    unread: {
      Title: 'Semua sudah dibaca',
      Caption: 'Tidak ada pesan yang terlewat.',
    },
    unanswered: {
      Title: 'Semua sudah dibalas',
      Caption: 'Tidak ada yang menunggu jawabanmu.',
    },
    freeWord: {
      Title: 'Tidak ditemukan',
      Caption: 'Coba kata lain.',
      Button: 'Cari seseorang',
    },
  },
  toYou: {
    Title: 'Belum ada like',
    Caption: 'Mulai duluan yuk, banyak yang akan membalas.',
    Button: 'Cari seseorang',
  },
  skip: {
    Title: 'Belum ada yang dilewati',
    Caption: 'Like yang kamu lewati menunggumu di sini.',
  },
  fromYou: {
    Title: 'Kamu belum mengirim like',
    Caption: 'Like adalah langkah pertama menuju match.',
    Button: 'Cari seseorang',
  },
  favorite: {
    Title: 'Belum ada favorit di sini',
    Caption: 'Simpan orang yang menarik buatmu lewat menu di profilnya.',
  },
  visitor: {
    Title: 'Belum ada jejak',
    Caption: 'Coba lihat profil orang lain, banyak yang akan melihat profilmu.',
    Button: 'Cari seseorang',
  },
  forceLike: {
    Title: 'Belum ada rekomendasi',
    Caption: 'Ada yang baru setiap hari.',
  },
  withdrawal: {
    Title: 'Belum ada yang keluar',
    Caption: 'Match yang keluar dari quorel tetap ada di sini bersama pesan kalian.',
  },
  notification: {
    Title: 'Belum ada notifikasi',
    Caption: 'Kabar dari quorel akan muncul di sini.',
  },
  note: {
    Title: 'Belum ada catatan',
  },
  messageHiddenUsers: {
    Title: 'Tidak ada yang tersembunyi',
    Caption: 'Obrolan yang kamu sembunyikan dari daftar ada di sini.',
  },
  dailyLikeRecommend: {
    Title: 'Belum ada rekomendasi hari ini',
    Caption: 'Ada yang baru setiap hari.',
    Button: 'Cari anggota',
  },
  blockList: {
    Title: 'Belum ada yang diblokir',
    Caption: 'Anggota yang kamu blokir muncul di sini.',
  },
  blockPhoneList: {
    Title: 'Belum ada nomor diblokir',
    Caption: 'Nomor yang kamu blokir muncul di sini.',
  },
  liveList: { Title: 'Belum ada yang live', Caption: 'Kami kabari saat ada yang mulai.' },
  movies: { Title: 'Belum ada video' },
  meetUp: {
    Title: 'Belum ada ajakan',
    Caption: 'Ajakan baru datang setiap hari. Filter bisa menyembunyikan sebagian.',
  },
  meetUpOnlyOwner: { Title: 'Baru ada ajakanmu', Caption: 'Ajakan lain akan menyusul. Cek lagi nanti.' },
  appointment: {
    Title: 'Belum ada kencan',
    Caption: 'Atur kencan lewat obrolan dengan pasanganmu.',
    Button: 'Buka obrolan',
  },
};
