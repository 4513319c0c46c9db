export default {
  sendMessageButton: { Title: 'Ayo sapa dia!' },
  hideButton: { Title: 'Sembunyikan' },
  fixTopButton: { Title: 'Sematkan' },
  releaseFixButton: { Title: 'Lepas sematan' },
  SeeMore: 'Baca selengkapnya',
};
