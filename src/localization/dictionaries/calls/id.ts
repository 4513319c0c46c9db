export default {
  VoiceCall: 'Panggilan suara',
  VideoCall: 'Panggilan video',
  chat: {
    MissedCall: 'Panggilan tak terjawab',
    NoResponse: 'Tidak dijawab',
  },
  permissionsAlert: {
    Title: 'Kamera dan mikrofon nonaktif',
    Message: 'Izinkan Quorel memakai kamera dan mikrofon agar lawan bicara dapat melihat dan mendengar Anda.',
    Later: 'Nanti',
    Settings: 'Pengaturan',
  },
};
