export default {
  updateBirthdayAlert: {
    PickerTitleIOS: '生年月日を選択',
  },
};
