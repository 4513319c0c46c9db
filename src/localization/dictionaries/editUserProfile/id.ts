export default {
  editIntroduction: {
    HowToWriteTitle: 'Cara menulis perkenalan diri',
  },
  darkIndicatorText: {
    Saving: 'Menyimpan…',
  },
  toastText: {
    Saved: 'Tersimpan',
  },
};
