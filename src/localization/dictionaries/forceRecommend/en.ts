/**
 * English text for sending the first likes. The space that opens isForFree joins it to title:
 * “Send your first likes for free”.
 */
export default {
  alreadyLikedUser: 'You’ve already liked this member.',
  letsSendLikeToUser: 'Send a like to someone who catches your eye',
  title: 'Send your first likes{{isForFree}}',
  isForFree: ' for free',
  subtitle: 'Picked for you',
  allLike: 'Like all',
  updateDisplyUsers: 'Show others',
  startQuorel: 'Start',
  shouldLikeUserForMale: 'Like at least {{count}} members to start.',
  shouldLikeUserForFemale: 'Like at least {{count}} members to start.',
};
