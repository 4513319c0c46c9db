/**
 * English text announcing a like and leading to the likes.
 */
export default {
  TitleText: 'Somebody likes you!',
  SubTitleText: 'See who it is',
  ConfirmLikes: 'See my likes',
};
