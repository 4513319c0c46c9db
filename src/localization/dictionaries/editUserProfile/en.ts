export default {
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
