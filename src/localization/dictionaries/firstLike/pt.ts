/**
 * Portuguese text announcing a like and leading to the likes.
 */
export default {
  TitleText: 'Alguém curtiu você!',
  SubTitleText: 'Veja quem é',
  ConfirmLikes: 'Ver minhas curtidas',
};
