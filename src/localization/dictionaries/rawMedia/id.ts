export default {
  userDetailModal: {
    HasRawMedia: 'Kamera tanpa edit',
    TitleCaption: 'Apa adanya',
    Title: 'Kamera tanpa edit',
    GoldOnly: 'Khusus Gold',
    Caption:
      'Foto dan video yang diambil dengan kamera layanan ini. Tidak bisa diedit, jadi kamu melihat anggota apa adanya.',
    Caption2: 'Anggota Gold membukanya tanpa poin.',
    Close: 'Tutup',
    RawImage: 'Foto tanpa edit',
    RawImageCaption: 'Diambil dengan kamera layanan ini',
    SeeRawImage: 'Lihat foto',
    RawMovie: 'Video tanpa edit',
    RawMovieCaption: 'Diambil dengan kamera layanan ini',
    SeeRawMovie: 'Lihat video',
    alert: {
      Caption: 'Sebagai anggota Gold, kamu bisa melihat foto dan video tanpa edit.',
      rawImage: {
        Title: 'Lihat foto tanpa edit?',
        Caption: 'Tidak memakai poin.',
        See: 'Lihat',
      },
      rawMovie: {
        Title: 'Lihat video tanpa edit?',
        Caption: 'Tidak memakai poin.',
        See: 'Lihat',
      },
    },
  },
};
