export default {
  alreadyLikedUser: 'You’ve already liked this member.',
};
