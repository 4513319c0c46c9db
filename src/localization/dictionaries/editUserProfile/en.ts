/**
 * Words the messages around editing a profile in English. The two editAge warnings differ: one
 * says the date is locked, the other that it equals the current one.
 */
export default {
  editAge: {
    AgeConfirmedAtWarn: 'Your age has been confirmed, so your date of birth can’t be changed.',
    SameBirthdayWarn: 'This is the date of birth that you have already.',
  },
  editIntroduction: {
    HowToWriteTitle: 'How to write your introduction',
  },
  darkIndicatorText: {
    Saving: 'Saving…',
  },
  toastText: {
    Saved: 'Saved',
  },
};
