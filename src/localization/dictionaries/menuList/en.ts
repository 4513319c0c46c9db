/**
 * English labels for the actions on a member; follow, favorite and block each come with an
 * opposite label.
 */
export default {
  FollowLiveCast: 'Tell me when she is live',
  UnfollowLiveCast: 'Stop live notices',
  RemoveFavorite: 'Remove from favorites',
  AddToFavorite: 'Add to favorites',
  Memo: 'Note',
  ReportViolation: 'Report',
  SaveImage: 'Save image',
  Cancel: 'Cancel',
  Block: 'Block',
  Unblock: 'Unblock',
};
