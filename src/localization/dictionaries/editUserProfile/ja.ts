export default {
  editIntroduction: {
    HowToWriteTitle: '自己紹介文の書き方',
  },
  darkIndicatorText: {
    Saving: '保存中…',
  },
  toastText: {
    Saved: '保存しました',
  },
};
