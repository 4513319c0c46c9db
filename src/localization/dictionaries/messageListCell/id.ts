/**
 * Indonesian texts for a chat row; the two pin labels undo each other.
 */
export default {
  sendMessageButton: { Title: 'Ayo sapa dia!' },
  hideButton: { Title: 'Sembunyikan' },
  fixTopButton: { Title: 'Sematkan' },
  releaseFixButton: { Title: 'Lepas sematan' },
  Pinned: 'disematkan',
  SeeMore: 'Baca selengkapnya',
};
