/**
 * Words the messages around editing a profile in Indonesian. "Menyimpan…" speaks of a save still
 * running and "Tersimpan" of one that is finished, so they aren't interchangeable.
 */
export default {
  editAge: {
    AgeConfirmedAtWarn: 'Usiamu sudah terverifikasi, jadi tanggal lahir tidak bisa diubah.',
    SameBirthdayWarn: 'Tanggal ini sama dengan tanggal lahirmu sekarang.',
  },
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
