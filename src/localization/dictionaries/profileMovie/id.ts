/**
 * Indonesian texts for profile videos. The price in {{pointNum}} is asked once per video, as
 * "sekali saja" says. Size and length each have their own alert, with the limits of 180 MB and 10
 * seconds written out.
 */
export default {
  getProfileMovieAlert: {
    Title: 'Tonton video ini?',
    NextTitle: 'Tonton video berikutnya?',
    PrevTitle: 'Tonton video sebelumnya?',
    Message: 'Perlu {{pointNum}} poin, sekali saja.',
    Submit: 'Tonton',
    CheckPlan: 'Lihat paket tanpa poin',
    Close: 'Tutup',
  },
  Next: 'Video berikutnya',
  Previous: 'Video sebelumnya',
  Unplayable: 'Video ini belum bisa diputar.',
  fileSizeErrorAlert: {
    Message: 'Videonya terlalu besar. Pilih yang paling besar 180 MB.',
  },
  durationErrorAlert: {
    Message: 'Videonya terlalu panjang. Pilih yang paling lama 10 detik.',
  },
};
