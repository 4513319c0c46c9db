export default {
  updateBirthdayAlert: {
    PickerTitleIOS: 'Choose your date of birth',
  },
};
