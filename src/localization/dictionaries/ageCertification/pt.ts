export default {
  updateBirthdayAlert: {
    PickerTitleIOS: 'Escolha sua data de nascimento',
  },
};
