/**
 * Portuguese like-button labels, paired as action and finished state, plus two toasts confirming
 * sending.
 */
export default {
  buttons: {
    Like: 'Curtir',
    Liked: 'Já curtiu',
    Match: 'Dar match',
    Matched: 'Deu match',
    SuperLike: 'Olhe para mim',
    SuperLiked: 'Enviado',
  },
  ToastMessage: 'Suas curtidas foram enviadas',
  SuperLikeToastMessage: 'Sua mensagem foi enviada',
};
