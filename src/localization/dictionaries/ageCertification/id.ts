/*
 * Supplies the Indonesian texts of the age check, with the modal texts joined in from their own
 * file. The keys stand in the order of the English ones, and the dictionary test fails if one is
 * missing, added or moved. Line breaks may fall elsewhere than in English, since only keys and
 * places to fill are compared.
 */
import modal from './modal/id';

/**
 * Photo2TitleDescription1 to 3 make one sentence. The space at the end of the first separates
 * 'penerbitnya' from 'terbaca', and the third is only the full stop, which still can't be left
 * empty.
 */
export default {
  modal,
  modalLive: {
    Title: 'Verifikasi usia dulu, ya',
    Description: 'Live hanya untuk anggota yang usianya sudah diverifikasi. Cukup satu foto.',
    DetailButtonTitle: 'Mulai verifikasi usia',
  },
  navigationHeaderTitle: {
    AgeCertification: 'Verifikasi usia',
    AgeCertificationConfirm: 'Periksa foto',
  },
  notification: {
    accepted: {
      Title: 'Usiamu sudah terverifikasi',
    },
    pending: {
      Title: 'Dokumenmu sedang diperiksa',
      Body: 'Tunggu sebentar, ya.\nHasilnya segera keluar.',
    },
  },
  UserCurrentAgeLabel: 'Usiamu',
  UpdateBirthdayCaption: 'Kalau tanggal lahir di dokumenmu berbeda, ubah dulu sebelum mengirim.',
  UpdateBirthday: 'Ubah tanggal lahir',
  SubmitButtonTitle: 'Foto dokumen',
  JaphicCaption: 'Dokumenmu hanya dipakai untuk verifikasi ini dan disimpan dengan aman.',
  updateBirthdayAlert: {
    PickerTitleIOS: 'Pilih tanggal lahirmu',
    Title: 'Ubah tanggal lahir?',
    Body: 'Setelah usiamu terverifikasi, tanggal ini tidak bisa diubah. Pastikan sama dengan dokumenmu.',
    Cancel: 'Batal',
    Confirm: 'Ubah',
  },
  ImageTypeTitle: 'Pilih jenis dokumen',
  imageType: {
    MyNumberCard: 'Kartu My Number',
    DriverLicense: 'SIM',
    ResidenceCard: 'Kartu izin tinggal',
    SpecialPermanentResidentCertificate: 'Sertifikat penduduk tetap khusus',
    Passport: 'Paspor',
    HealthInsuranceCard: 'Kartu asuransi kesehatan',
    JuminKihonDaichoCard: 'Kartu registrasi penduduk',
  },
  Photo2TitleDescription1: 'Sebelum mengirim, pastikan nama dokumen, tanggal lahir, dan penerbitnya ',
  Photo2TitleDescription2: 'terbaca jelas',
  Photo2TitleDescription3: '.',
  ConfirmSubmitButtonTitle: 'Kirim foto ini',
  updateDocumentAlert: {
    Title: 'Dokumenmu sudah terkirim',
    Body: 'Staf kami akan memeriksanya. Tunggu hasilnya sebentar, ya.',
    Confirm: 'OK',
  },
};
