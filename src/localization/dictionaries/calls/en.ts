export default {
  VoiceCall: 'Voice call',
  VideoCall: 'Video call',
  chat: {
    MissedCall: 'Missed call',
    NoResponse: 'No answer',
  },
};
