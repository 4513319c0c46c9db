export default {
  editIntroduction: {
    HowToWriteTitle: 'Como escrever sua apresentação',
  },
  darkIndicatorText: {
    Saving: 'Salvando…',
  },
  toastText: {
    Saved: 'Salvo',
  },
};
