/**
 * Indonesian text announcing a like and leading to the likes.
 */
export default {
  TitleText: 'Ada yang menyukaimu!',
  SubTitleText: 'Lihat siapa orangnya',
  ConfirmLikes: 'Lihat like untukku',
};
