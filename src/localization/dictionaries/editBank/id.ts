/**
 * Words the Indonesian form for a bank account and its pickers. The sample names stay in katakana
 * although the labels are translated, showing the script the name fields illustrate. accountList
 * has the longer names of the account types and accountValue the shorter ones, so both need
 * changing together.
 */
export default {
  ScreenHeaderName: 'Rekening bank',
  bankList: {
    ScreenHeaderName: 'Pilih bank',
    Placeholder: 'Nama, cara baca, atau kode',
    ListCaption: 'Daftar bank',
    Empty: 'Tidak ada yang cocok',
  },
  bankBranchList: {
    ScreenHeaderName: 'Pilih cabang',
    ListCaption: 'Daftar cabang',
  },
  accountList: {
    ScreenHeaderName: 'Pilih jenis rekening',
    Normal: 'Tabungan biasa',
    Checking: 'Rekening giro',
  },
  accountValue: {
    Normal: 'Tabungan',
    Checking: 'Giro',
  },
  label: {
    Bank: 'Bank',
    Branch: 'Cabang',
    Account: 'Jenis',
    Number: 'Nomor',
    LastName: 'Nama keluarga',
    FirstName: 'Nama depan',
  },
  placeholder: {
    Number: '{{limit}} digit',
    LastName: 'ヤマダ',
    FirstName: 'ハナコ',
  },
  Hint: 'Nomor yang kurang dari 7 digit diawali dengan nol. Tulis nama persis seperti di buku tabungan.',
  Submit: 'Simpan',
};
