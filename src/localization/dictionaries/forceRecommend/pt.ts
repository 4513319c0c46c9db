export default {
  alreadyLikedUser: 'Você já curtiu esta pessoa.',
};
