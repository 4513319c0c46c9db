/**
 * Japanese like-button labels, paired as action and finished state, plus the sending toasts.
 */
export default {
  buttons: {
    Like: 'いいね！',
    Liked: 'いいね！済み',
    Match: 'マッチする',
    Matched: 'マッチ済み',
    SuperLike: 'みてね！',
    SuperLiked: '送信済み',
  },
  ToastMessage: 'いいね！を送りました',
  SuperLikeToastMessage: 'メッセージを送りました',
};
