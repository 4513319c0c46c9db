/**
 * Supplies the Indonesian texts of voice and video calls under the keys of the English ones. A
 * text may move its {{…}} places but not rename, drop or add one: IncamingCallSupplement needs
 * both coin and seconds, and with 10 and 60 it reads '10 koin tiap 60 detik'. The keys keep their
 * spelling even where it is odd, because the dictionary test compares them letter by letter.
 * MaleTitle under callableUsersTitle is what men see and so speaks of women, and FemaleTitle the
 * other way round. A \n starts a new line and can be placed to suit the Indonesian words.
 */
export default {
  VoiceCall: 'Panggilan suara',
  VideoCall: 'Panggilan video',
  VoiceCalling: 'Memanggil…',
  VideoCalling: 'Memanggil lewat video…',
  Connecting: 'Menghubungkan…',
  ToChat: 'Chat',
  EndOfCall: 'Akhiri',
  Speaker: 'Speaker',
  Ways: 'Panggil',
  NotTaken: 'tidak diterima',
  SwitchCamera: 'Ganti kamera',
  chat: {
    MissedCall: 'Panggilan tak terjawab',
    NoResponse: 'Tidak dijawab',
  },
  incomingCall: {
    IncamingCallMessage: '{{callType}} dari {{name}}',
    IncamingCallSupplement: '{{coin}} koin tiap {{seconds}} detik',
    AskingForPrice: 'Memeriksa tarif…',
    Reject: 'Tolak',
    Answer: 'Jawab',
  },
  callConfirm: {
    VoiceTitle: 'Panggilan suara\nke {{name}}?',
    VideoTitle: 'Panggilan video\nke {{name}}?',
    CallMaleTitle: 'Mau ngobrol\ndengan {{name}}?',
    CallFemaleTitle: 'Mau ngobrol\ndengan {{name}}?',
    SubTitle: 'Panggilan gratis untuk wanita',
    YourPointsTitle: 'Koin kamu',
    MinuteWithValue: '{{minute}} menit',
    CallAvailable: 'bicara',
    PurchasePoints: 'Beli koin',
    Call: 'Panggil',
  },
  callNotAllowedAlert: {
    Title: '{{name}} tidak menerima panggilan ini',
    Message: 'Coba sapa dengan cara lain.',
    CloseButton: 'Tutup',
  },
  permissionsAlert: {
    Title: 'Kamera dan mikrofon nonaktif',
    Message: 'Izinkan Quorel memakai kamera dan mikrofon agar dia bisa melihat dan mendengarmu.',
    InBrowser: 'Izinkan kamera dan mikrofon untuk halaman ini di pengaturan browser.',
    Later: 'Nanti',
    Settings: 'Pengaturan',
  },
  pointAlert: {
    Title: 'Koin kamu hampir habis',
    Message: 'Panggilan berakhir kalau koin tidak cukup.',
    Cancel: 'Lanjut bicara',
    PurchasePoints: 'Beli koin',
  },
  payErrorAlert: {
    Message: 'Panggilan berakhir karena koinmu tidak bisa dipakai.',
  },
  connectionAlert: {
    Failed:
      'Panggilan tidak tersambung.\nPeriksa sinyal, dan aplikasi lain yang memakai kamera atau mikrofon.',
    Lost: 'Panggilan berakhir karena koneksi terputus.',
  },
  ongoing: {
    Call: 'Sedang dalam panggilan',
    Live: 'Sedang siaran langsung',
    Return: 'Ketuk untuk kembali ke Quorel.',
  },
  endOfCallAlert: {
    calls: {
      Title: 'Panggilan berakhir',
      Message: 'Dengan {{name}}: {{callTime}}\nKoin terpakai: {{totalChargeCoin}}',
    },
    noCalls: {
      Title: 'Panggilan dengan {{name}} tidak tersambung',
    },
  },
  callableUsersTitle: {
    MaleTitle: 'Wanita yang bisa dihubungi',
    FemaleTitle: 'Pria yang bisa dihubungi',
    Help: 'Tentang panggilan',
    Nobody: 'Belum ada yang bisa dihubungi',
  },
};
