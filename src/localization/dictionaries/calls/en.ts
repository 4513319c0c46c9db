/**
 * Supplies the English texts of voice and video calls, from asking and ringing to the summary at
 * the end. Names in {{…}} are filled in at run time and have to be the same in each language: with
 * Yui, 3:05 and 40, the closing message reads 'With Yui: 3:05' and 'Coins used: 40' on two lines.
 * Under callableUsersTitle the key names who is looking, not who is listed, so MaleTitle speaks of
 * women. CallMaleTitle and CallFemaleTitle read the same here but stay two keys, so that a
 * language can word them differently.
 */
export default {
  VoiceCall: 'Voice call',
  VideoCall: 'Video call',
  VoiceCalling: 'Calling…',
  VideoCalling: 'Video calling…',
  Connecting: 'Connecting…',
  ToChat: 'Chat',
  EndOfCall: 'End call',
  Speaker: 'Speaker',
  Ways: 'Call',
  NotTaken: 'not available',
  SwitchCamera: 'Turn camera',
  chat: {
    MissedCall: 'Missed call',
    NoResponse: 'No answer',
  },
  incomingCall: {
    IncamingCallMessage: '{{callType}} from {{name}}',
    IncamingCallSupplement: '{{coin}} coins every {{seconds}} seconds',
    AskingForPrice: 'Checking the price…',
    Reject: 'Decline',
    Answer: 'Answer',
  },
  callConfirm: {
    VoiceTitle: 'Voice call\nwith {{name}}?',
    VideoTitle: 'Video call\nwith {{name}}?',
    CallMaleTitle: 'Would you like to talk\nto {{name}}?',
    CallFemaleTitle: 'Would you like to talk\nto {{name}}?',
    SubTitle: 'Calls are free for women',
    YourPointsTitle: 'Your coins',
    MinuteWithValue: '{{minute}} min',
    CallAvailable: 'to talk',
    PurchasePoints: 'Get coins',
    Call: 'Call',
  },
  callNotAllowedAlert: {
    Title: "{{name}} isn't taking these calls",
    Message: 'Try another way to say hello.',
    CloseButton: 'Close',
  },
  permissionsAlert: {
    Title: 'Voice and video are off',
    Message: 'Allow Quorel to use your camera and microphone, so that the other person can see and hear you.',
    InBrowser: 'Allow the camera and the microphone for this page in your browser’s settings.',
    Later: 'Later',
    Settings: 'Settings',
  },
  pointAlert: {
    Title: 'Your coins are running out',
    Message: 'The call ends when there are too few left.',
    Cancel: 'Keep talking',
    PurchasePoints: 'Get coins',
  },
  payErrorAlert: {
    Message: "The call has ended because your coins couldn't be used.",
  },
  connectionAlert: {
    Failed:
      "The call didn't connect.\nPlease check the signal, and other apps that use the camera or microphone.",
    Lost: 'The call has ended because the connection was lost.',
  },
  ongoing: {
    Call: 'On a call',
    Live: 'You are live',
    Return: 'Tap to return to Quorel.',
  },
  endOfCallAlert: {
    calls: {
      Title: 'The call has ended',
      Message: 'With {{name}}: {{callTime}}\nCoins used: {{totalChargeCoin}}',
    },
    noCalls: {
      Title: "Your call with {{name}} didn't take place",
    },
  },
  callableUsersTitle: {
    MaleTitle: 'Women you can call now',
    FemaleTitle: 'Men you can call now',
    Help: 'About calls',
    Nobody: 'Nobody takes calls right now',
  },
};
