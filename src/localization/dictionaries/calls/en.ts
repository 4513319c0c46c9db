export default {
  VoiceCall: 'Voice call',
  VideoCall: 'Video call',
  chat: {
    MissedCall: 'Missed call',
    NoResponse: 'No answer',
  },
  permissionsAlert: {
    Title: 'Voice and video are off',
    Message: 'Allow Quorel to use your camera and microphone, so that the other person can see and hear you.',
    Later: 'Later',
    Settings: 'Settings',
  },
};
