/**
 * Indonesian texts for live streaming, for the person casting as well as for the viewers. Male and
 * female gift captions differ because one is a send action and the other names the wish. The
 * terminate alert is a question and terminated a statement, so their texts can't be swapped. The
 * names count and coin inside double braces must stay untranslated; a coin value of 50 gives
 * "Biayanya 50 koin." The numbered reasons and prohibitions follow the same order as in the other
 * languages, and a rule added or moved here needs the same change there.
 */
export default {
  Ready: 'Mulai live',
  alerts: {
    permissions: {
      Header: 'Izinkan kamera dan mikrofon',
      Body: 'Supaya penonton bisa melihat dan mendengarmu.',
      Later: 'Nanti',
      Settings: 'Pengaturan',
    },
  },
  caution: {
    WebViewTitle: 'Aturan siaran langsung',
    DetailText: 'Tetap sopan. Kata kasar, kontak pribadi, dan urusan uang dilarang di sini.',
    DetailButtonText: 'Aturan',
  },
  Profile: 'Profil',
  WatcherCount: '{{count}} menonton',
  InputGift: 'Tulis keinginanmu dan pilih hadiahnya',
  LiveReady: 'Semua siap. Penontonmu menunggu!',
  Start: 'Mulai siaran',
  SwitchCamera: 'Ganti kamera',
  BeautyFilter: 'Filter kecantikan',
  beg: {
    PlaceHolder: 'Apa keinginanmu?',
    UpdatedModalText: 'Keinginannya berubah',
    SelectGiftCaption: 'Pilih hadiah',
    GiftCaptionForMale: 'Kirim',
    GiftCaptionForFemale: 'Keinginanmu',
    contentForm: {
      Title: 'Keinginanmu',
      WordsRemaining: 'Sisa {{count}}',
      Placeholder: 'Contoh: Yuk ngopi bareng',
      Cancel: 'Batal',
      Send: 'Simpan',
    },
    sendGiftAlert: {
      Title: 'Kirim hadiah ini?',
      Caption: 'Biayanya {{coin}} koin.',
      Send: 'Kirim',
    },
  },
  alerts: {
    terminate: {
      Title: 'Akhiri siaranmu?',
      Confirm: 'Akhiri',
    },
    terminated: {
      Title: 'Siaran ini sudah berakhir',
      Confirm: 'OK',
    },
    commentPayment: {
      Header: 'Komentar khusus anggota berpaket',
      Body: 'Dengan paket, kamu bisa berkomentar di semua siaran.',
    },
    lackCoin: {
      Title: 'Koinmu tidak cukup',
    },
    NoEngine: 'Kamera atau mikrofonmu tidak bisa tersambung. Coba lagi, ya.',
  },
  blockModal: {
    Title: 'Blokir penonton ini?',
    Caption: 'Dia keluar dari siaranmu dan tidak bisa kembali.',
    Caption2: 'Beri tahu kami alasannya.',
    Reason1: 'Hinaan',
    Reason2: 'Komentar cabul',
    Reason3: 'Komentar lain yang mengganggu',
    Button: 'Blokir dari siaran ini',
  },
  prohibitedModal: {
    Title: 'Dilarang saat siaran',
    DetailText: 'Agar semua merasa aman, jangan:',
    DetailButtonText: 'Semua aturan',
    ConfirmedButtonText: 'Setuju, mulai siaran',
    prohibited: {
      Prohibited1: 'Menampilkan ketelanjangan, pakaian dalam, atau hal seksual',
      Prohibited2: 'Menghina, mengancam, atau mengejek siapa pun',
      Prohibited3: 'Membagikan kontak, milikmu atau orang lain',
      Prohibited4: 'Meminta uang atau menawarkan jasa',
      Prohibited5: 'Mabuk, merokok, atau memakai narkoba',
      Prohibited6: 'Siaran sambil menyetir atau di tempat berbahaya',
      Prohibited7: 'Menampilkan orang lain tanpa izin',
    },
  },
};
