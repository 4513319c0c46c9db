export default {
  getProfileMovieAlert: {
    Title: 'Tonton video ini?',
    Message: 'Perlu {{pointNum}} poin, sekali saja.',
    Submit: 'Tonton',
    CheckPlan: 'Lihat paket tanpa poin',
    Close: 'Tutup',
  },
};
