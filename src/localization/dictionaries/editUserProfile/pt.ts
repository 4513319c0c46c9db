/**
 * Words the messages around editing a profile in Portuguese. The first editAge text gives the
 * reason for the lock, a confirmed age, as well as the lock itself.
 */
export default {
  editAge: {
    AgeConfirmedAtWarn: 'Sua idade já foi confirmada, por isso a data de nascimento não pode ser alterada.',
    SameBirthdayWarn: 'Esta já é a sua data de nascimento.',
  },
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
