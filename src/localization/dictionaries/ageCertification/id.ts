export default {
  updateBirthdayAlert: {
    PickerTitleIOS: 'Pilih tanggal lahirmu',
  },
};
