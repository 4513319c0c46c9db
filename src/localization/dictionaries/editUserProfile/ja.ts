/**
 * Words profile editing in Japanese, keeping a locked birth date apart from an unchanged one.
 */
export default {
  editAge: {
    AgeConfirmedAtWarn: '年齢確認が済んでいるため、生年月日は変更できません。',
    SameBirthdayWarn: '登録されている生年月日と同じです。',
  },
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
