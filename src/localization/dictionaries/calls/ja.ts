export default {
  VoiceCall: '音声通話',
  VideoCall: 'ビデオ通話',
  chat: {
    MissedCall: '不在着信',
    NoResponse: '応答なし',
  },
  permissionsAlert: {
    Title: 'カメラとマイクが使えません',
    Message: 'お相手と通話するには、Quorelにカメラとマイクの使用を許可してください。',
    Later: 'あとで',
    Settings: '設定',
  },
};
