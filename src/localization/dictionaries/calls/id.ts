export default {
  VoiceCall: 'Panggilan suara',
  VideoCall: 'Panggilan video',
  chat: {
    MissedCall: 'Panggilan tak terjawab',
    NoResponse: 'Tidak dijawab',
  },
};
