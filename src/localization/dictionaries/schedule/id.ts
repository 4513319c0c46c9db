/**
 * Indonesian texts for arranging a date and, if need be, calling it off. The post group serves the
 * member who offers times and can still change or withdraw them; choose serves the match, who
 * picks one or rejects all of them. In detail, a cancellation is first a request: scheduled and
 * alert speak of asking, requestedCancel of approving, and cancelNote says the date stays valid
 * until approval. For that reason the Cancel toast says the request was sent, and AcceptCancel
 * alone says the date is cancelled. With a count of 3, ItemTitle reads "Pilihan 3" and Clear reads
 * "Hapus pilihan 3", so both need the {{count}} marker.
 */
export default {
  title: {
    Post: 'Kencan kalian',
  },
  tabBar: {
    Future: 'Akan datang',
    Past: 'Sudah lewat',
  },
  Passed: 'Sudah lewat',
  gone: {
    Title: 'Kencan ini sudah tidak ada',
  },
  post: {
    Title: 'Kapan bisa bertemu?',
    UpdateTitle: 'Ubah waktu',
    SubTitle: 'Tawarkan waktu yang cocok untukmu. Pasanganmu memilih satu.',
    ItemTitle: 'Pilihan {{count}}',
    Date: 'Hari',
    Time: 'Jam',
    Clear: 'Hapus pilihan {{count}}',
    Fewer: 'Kurangi pilihan',
    More: 'Tambah pilihan',
    Help: 'Cara kerjanya',
    NoTimeLeft: 'Hari ini sudah tidak bisa. Pilih hari lain.',
    Submit: 'Kirim pilihan ini',
    DeleteSubmit: 'Tarik kembali',
    EditSubmit: 'Perbarui',
    alert: {
      Header: 'Tarik kembali tawaranmu?',
      Body: 'Pasanganmu tidak bisa lagi memilih waktu ini.',
      Confirm: 'Tarik kembali',
      Dismiss: 'Biarkan',
    },
  },
  choose: {
    Title: 'Waktu mana yang cocok?',
    ItemTitle: 'Pilihan {{count}}',
    DeclineSubmit: 'Tolak semua',
    AcceptSubmit: 'Pilih waktu ini',
    alert: {
      Header: 'Tolak semua waktu ini?',
      Body: 'Pasanganmu akan diberi tahu. Setelah itu, kamu bisa menawarkan waktu lain.',
      Confirm: 'Tolak',
      Dismiss: 'Kembali',
    },
  },
  detail: {
    scheduled: {
      Title: 'Kencan kalian sudah pasti!',
      Submit: 'Minta pembatalan',
    },
    requestCancel: {
      Title: 'Kamu minta kencan ini dibatalkan',
      Submit: 'Tutup',
    },
    requestedCancel: {
      Title: 'Pasanganmu minta kencan ini dibatalkan',
      Submit: 'Setujui pembatalan',
    },
    invalid: {
      Title: 'Kencan ini tidak dijadwalkan lagi',
      Submit: 'Tutup',
    },
    cancelNote: {
      Title: 'Soal pembatalan',
      Body: 'Perlu persetujuan kalian berdua. Sampai disetujui, kencan tetap berlaku.',
    },
    alert: {
      Header: 'Minta pembatalan kencan?',
      Body: 'Kencan batal setelah pasanganmu setuju.',
      Confirm: 'Minta',
      Dismiss: 'Jangan',
    },
  },
  completionToast: {
    Offer: 'Terkirim',
    Accept: 'Kencan sudah pasti',
    Decline: 'Sudah ditolak',
    Delete: 'Sudah ditarik',
    Edit: 'Perubahan terkirim',
    Cancel: 'Permintaan terkirim',
    AcceptCancel: 'Kencan dibatalkan',
  },
};
