/**
 * English like-button labels, paired as action and finished state, plus toasts confirming sending.
 */
export default {
  buttons: {
    Like: 'Like',
    Liked: 'Liked',
    Match: 'Match',
    Matched: 'Matched',
    SuperLike: 'Look at me',
    SuperLiked: 'Sent',
  },
  ToastMessage: 'Your likes are on their way',
  SuperLikeToastMessage: 'Your message is on its way',
};
