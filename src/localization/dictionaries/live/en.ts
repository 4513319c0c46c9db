/**
 * English texts for live streaming, for the person casting as well as for the viewers. The beg
 * group covers the caster's wish and the gift that goes with it, with separate captions for men,
 * who send, and women, who wish. In alerts, terminate asks before ending a live while terminated
 * reports that it has ended. Placeholders are filled outside this object: a coin value of 50 makes
 * the gift caption "It costs 50 coins." Reason1 to Reason3 and Prohibited1 to Prohibited7 carry
 * the same meaning under the same number in each language, so reordering them here alone would
 * break that match.
 */
export default {
  Ready: 'Go live',
  alerts: {
    permissions: {
      Header: 'Allow the camera and microphone',
      Body: 'So that your viewers can see and hear you.',
      Later: 'Later',
      Settings: 'Settings',
    },
  },
  caution: {
    WebViewTitle: 'Live streaming rules',
    DetailText: 'Be kind. Rude words, contact details and talk of money aren’t allowed here.',
    DetailButtonText: 'Rules',
  },
  Profile: 'Profile',
  WatcherCount: '{{count}} watching',
  InputGift: 'Say what you wish for, and choose a gift',
  LiveReady: 'All set. Your viewers are waiting!',
  Start: 'Go live',
  SwitchCamera: 'Switch camera',
  BeautyFilter: 'Beauty filter',
  beg: {
    PlaceHolder: 'What do you wish for?',
    UpdatedModalText: 'The wish has changed',
    SelectGiftCaption: 'Choose a gift',
    GiftCaptionForMale: 'Send it',
    GiftCaptionForFemale: 'Your wish',
    contentForm: {
      Title: 'Your wish',
      WordsRemaining: '{{count}} left',
      Placeholder: 'Such as: Have a coffee with me',
      Cancel: 'Cancel',
      Send: 'Save',
    },
    sendGiftAlert: {
      Title: 'Send this gift?',
      Caption: 'It costs {{coin}} coins.',
      Send: 'Send',
    },
  },
  alerts: {
    terminate: {
      Title: 'End your live?',
      Confirm: 'End it',
    },
    terminated: {
      Title: 'This live has ended',
      Confirm: 'OK',
    },
    commentPayment: {
      Header: 'Comments are for members with a plan',
      Body: 'With a plan you can write in every live.',
    },
    lackCoin: {
      Title: 'You don’t have enough coins',
    },
    NoEngine: 'Your camera or microphone couldn’t be connected. Please try again.',
  },
  blockModal: {
    Title: 'Block this viewer?',
    Caption: 'He leaves your live and can’t come back to it.',
    Caption2: 'Please tell us why.',
    Reason1: 'Insults',
    Reason2: 'Obscene comments',
    Reason3: 'Other unpleasant comments',
    Button: 'Block from this live',
  },
  prohibitedModal: {
    Title: 'Not allowed in a live',
    DetailText: 'So that everybody feels safe, please don’t:',
    DetailButtonText: 'All rules',
    ConfirmedButtonText: 'I agree, go live',
    prohibited: {
      Prohibited1: 'Show nudity, underwear or anything sexual',
      Prohibited2: 'Insult, threaten or mock anybody',
      Prohibited3: 'Share contact details, yours or others’',
      Prohibited4: 'Ask for money or offer services',
      Prohibited5: 'Drink heavily, smoke or take drugs',
      Prohibited6: 'Cast while you drive, or from dangerous places',
      Prohibited7: 'Show others without their consent',
    },
  },
};
