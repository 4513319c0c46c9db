/**
 * Japanese labels for the actions on a member, with opposite wordings for each on/off pair.
 */
export default {
  FollowLiveCast: '配信通知を受け取る',
  UnfollowLiveCast: '配信通知を解除する',
  RemoveFavorite: 'お気に入りから削除する',
  AddToFavorite: 'お気に入りに追加する',
  Memo: 'メモ',
  ReportViolation: '違反を報告する',
  SaveImage: '画像を保存',
  Cancel: 'キャンセル',
  Block: 'ブロックする',
  Unblock: 'ブロックを解除する',
};
