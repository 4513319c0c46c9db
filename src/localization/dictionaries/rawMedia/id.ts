/**
 * Indonesian texts for unedited photos and videos, seen from both sides. userDetailModal addresses
 * the person looking at them and states that Gold members need no points; the two edit sections
 * address the member who takes them. The short one names the task, one photo and one video, while
 * the modal gives the reasons: the identity mark after approval, and cash each time someone opens
 * the media. Photo and video texts repeat the same keys under rawImage and rawMovie, so a change
 * to one side usually concerns its twin.
 */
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
  editUserProfile: {
    Title: 'Kamera tanpa edit',
    SelfCertification: 'Cek identitas',
    GetCash: 'Dapat cash',
    Caption: 'Satu foto dan satu video, diambil di sini dan tanpa edit.',
    LearnMore: 'Apa itu kamera tanpa edit?',
    actionSheet: {
      rawImage: {
        Title: 'Foto tanpa edit',
      },
      rawMovie: {
        Title: 'Video tanpa edit',
      },
    },
  },
  editUserProfileModal: {
    TitleCaption: 'Tunjukkan dirimu apa adanya',
    Title: 'Kamera tanpa edit',
    Caption: 'Foto dan video yang diambil dengan kamera layanan ini dan tidak bisa diedit.',
    Title2: 'Identitasmu terkonfirmasi',
    Caption2: 'Setelah disetujui, profilmu mendapat tanda yang dipercaya orang lain.',
    Title3: 'Kamu mendapat cash',
    Caption3: 'Setiap kali anggota membuka foto atau videomu, kamu mendapatkannya.',
    OkSamples: 'Foto seperti ini sudah cukup',
  },
};
