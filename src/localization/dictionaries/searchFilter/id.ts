/**
 * Indonesian texts for the search filters, with labels grouped by profile section and alerts for
 * the filters that not everyone may use. Labels that begin with "Ada" state that a member has
 * filled something in, such as a main photo or a hobby, so they read as yes-or-no conditions,
 * unlike plain names such as "Usia". Two kinds of restriction must stay distinct in the alerts:
 * Gold membership for keyword, new-member, last-login and unedited-photo searches, and the user's
 * own identity check for selfCertification. The limit of 3 days appears in a status label and
 * again in an alert Body, so both have to change together. GroupName and GroupNameWithMovie are
 * alternative headings for the photo group, with and without video.
 */
export default {
  ScreenHeaderName: 'Filter',
  SearchWithFilteringButton: 'Terapkan filter',
  ResetButton: 'Atur ulang',
  OnlyGoldMember: 'Khusus anggota Gold',
  photo: {
    GroupName: 'Foto',
    GroupNameWithMovie: 'Foto dan video',
    MainPhotoRegistered: 'Ada foto utama',
    SubPhotoRegistered: 'Ada foto tambahan',
    MovieRegistered: 'Ada video perkenalan',
    RawMedia: 'Ada foto tanpa editan',
  },
  basicProfile: {
    GroupName: 'Profil dasar',
    Age: 'Usia',
    LivesIn: 'Tempat tinggal',
    Height: 'Tinggi badan',
    BodyShape: 'Bentuk badan',
    AnnualIncome: 'Penghasilan per tahun',
    Occupation: 'Pekerjaan',
    AcademicBackground: 'Pendidikan',
    Hometown: 'Kota asal',
    Children: 'Anak',
  },
  appearance: {
    GroupName: 'Penampilan',
    TypeOfAppearance: 'Tipe penampilan',
  },
  personality: {
    GroupName: 'Kepribadian & Keseharian',
    Personality: 'Kepribadian',
    Alcohol: 'Alkohol',
    Cigarette: 'Rokok',
    Holiday: 'Hari libur',
  },
  requestsUntilYouMeet: {
    GroupName: 'Tempat dan waktu bertemu',
    RequestsUntilYouMeet: 'Harapan sebelum bertemu',
    DateArea: 'Area',
    DateConvenientDay: 'Hari',
    DateConvenientTime: 'Waktu',
  },
  otherProfile: {
    GroupName: 'Profil lainnya',
    FavoriteHobbyRegistered: 'Ada hobi dan kesukaan',
    FutureDreamRegistered: 'Ada impian masa depan',
    FreeWriting: 'Kata kunci',
    FreeWritingDisclaimer: 'Isi satu kata saja, tanpa spasi atau koma.',
  },
  status: {
    GroupName: 'Status',
    ProofOfAnnualIncome: 'Penghasilan terverifikasi',
    IdChecked: 'Identitas terverifikasi',
    OnlineOrNot: 'Sedang online',
    RegisteredWithin3days: 'Terdaftar dalam 3 hari terakhir',
    LastLogin: 'Login terakhir',
    MeetUpDate: 'Tanggal ajakan',
    MeetUplocation: 'Lokasi ajakan',
  },
  other: {
    Select: 'Pilih',
  },
  alerts: {
    freeMembers: {
      Header: 'Fitur ini khusus anggota Gold!',
      Body: 'Untuk menjadi anggota Gold, kamu perlu menjadi anggota berbayar',
    },
    paidMembersFreeWriting: {
      Header: 'Kamu bisa mencari dengan kata kunci',
      Body: 'Sebagai anggota Gold, kamu bisa mencari dengan kata kunci',
    },
    paidMembersRegistered3Days: {
      Header: 'Kamu bisa mencari anggota baru.',
      Body: 'Sebagai anggota Gold, kamu bisa mencari pengguna yang terdaftar dalam 3 hari terakhir',
    },
    paidMembersLastLogin: {
      Header: 'Kamu bisa mencari pengguna yang baru saja aktif.',
      Body: 'Sebagai anggota Gold, kamu bisa mencari berdasarkan login terakhir.',
    },
    alertRetryFiltersFetchRequested: {
      Retry: 'Coba lagi',
    },
    selfCertification: {
      Header: 'Fitur ini khusus anggota yang identitasnya terverifikasi.',
      Body: 'Verifikasi identitasmu dulu untuk mencari pengguna lain yang identitasnya sudah terverifikasi.',
    },
    rawCamera: {
      Header: 'Kamu bisa mencari dengan foto tanpa editan',
      Body: 'Sebagai anggota Gold, kamu bisa mencari anggota yang punya foto tanpa editan.',
    },
  },
  Placeholder: 'Cari dengan filter',
};
