/**
 * Indonesian like-button labels, paired as action and finished state, plus two toasts confirming
 * sending.
 */
export default {
  buttons: {
    Like: 'Like',
    Liked: 'Sudah di-like',
    Match: 'Match',
    Matched: 'Sudah match',
    SuperLike: 'Lihat aku',
    SuperLiked: 'Terkirim',
  },
  ToastMessage: 'Like kamu sudah terkirim',
  SuperLikeToastMessage: 'Pesanmu sudah terkirim',
};
