export default {
  VoiceCall: '音声通話',
  VideoCall: 'ビデオ通話',
  chat: {
    MissedCall: '不在着信',
    NoResponse: '応答なし',
  },
};
